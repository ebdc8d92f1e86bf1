import { TicketReasonId } from '@/stores/enums';
import { setter } from '@/stores/setter';
import { track } from '@/stores/track';
import { errorIf, type Option } from './fields';
import { type FormArgs, TicketPluggableFormStore } from './TicketPluggableFormStore';

export const APP_TYPE_OPTIONS: Option[] = [
  { value: 1, label: 'Мобильное приложение' },
  { value: 2, label: 'ПК версия' },
];

export class WorkInRaRoverTicketFormStore extends TicketPluggableFormStore {
  appTypeOption?: Option;

  selectAppTypeOption = setter(this, 'appTypeOption');

  constructor(...args: FormArgs) {
    super(...args);
    track(this, WorkInRaRoverTicketFormStore);
  }

  override get pluggableComponentErrors() {
    return errorIf(!this.appTypeOption, 'Выберите приложение по которому хотите задать вопрос');
  }

  override selectReasonOption(option?: Option) {
    this.reasonOption = option;
    if (option?.value === TicketReasonId.functionalityNotClear)
      this.descriptionFieldLabel = 'Опишите какой функционал программы вам непонятен';
    if (option?.value === TicketReasonId.noInstructions) this.descriptionFieldLabel = 'Инструкции к какому функционалу вам не хватает';
  }

  override getCreateTicketRequestArgs() {
    return {
      ...super.getCreateTicketRequestArgs(),
      description: `${this.reasonLine}Программа: ${this.appTypeOption?.label} \n\n${this.description}\n\n`,
    };
  }
}
