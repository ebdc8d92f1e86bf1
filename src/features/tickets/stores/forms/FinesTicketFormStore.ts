import { track } from '@/stores/track';
import { errorIf, type FieldName, optionOf } from './fields';
import { type FormArgs, TicketPluggableFormStore } from './TicketPluggableFormStore';

export class FinesTicketFormStore extends TicketPluggableFormStore {
  readonly fine = this.initialValues?.fine;
  readonly ticketAlreadyExists = Boolean(this.initialValues?.ticketAlreadyExists);

  constructor(...args: FormArgs) {
    super(...args);
    track(this, FinesTicketFormStore, { fine: false });
  }

  override get visibleFields(): FieldName[] {
    return this.fine && this.selectedPickPoint ? ['pickpoint', 'reason'] : [];
  }

  override get isPickpointLocked() {
    return true;
  }

  override get disableSubmitButton() {
    return !this.fine || this.ticketAlreadyExists;
  }

  override get descriptionErrors() {
    return errorIf(
      this.description.trim().length < 10,
      'В поле комментарий, сообщите нам дополнительную информацию (не менее 10 символов)',
    );
  }

  override get pluggableComponentErrors() {
    return [
      ...this.descriptionErrors,
      ...errorIf(!this.filesType.length, 'Загрузите документы подтверждающие работу ПВЗ или невозможность работы ПВЗ'),
    ];
  }

  override applyPresets() {
    super.applyPresets();
    if (this.fine?.pickpointId) this.pickpointOption = optionOf(this.pickPointOptions, this.fine.pickpointId);
  }

  override getCreateTicketRequestArgs() {
    const { fine, pickpointOption: point } = this;
    return {
      ...super.getCreateTicketRequestArgs(),
      fine_id: fine?.id,
      description: `Адрес ПВЗ: ${point?.label}\nID ПВЗ: ${point?.value}\nШтраф: ${fine?.title}\nОписание штрафа: ${fine?.description}\nСумма штрафа: ${fine?.fineSum}\nКомментарий: ${this.description} \n`,
    };
  }
}
