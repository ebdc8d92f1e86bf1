import { TTicketReason } from '@/stores/enums';
import { setter } from '@/stores/setter';
import { track } from '@/stores/track';
import { errorIf, type FieldName, ONLY_VIDEO, type Option, optionOf } from './fields';
import { type FormArgs, TicketPluggableFormStore } from './TicketPluggableFormStore';

type TextField = { label: string; placeholder: string; value: string; onChangeText(text: string): void; errors: string[] };

export class BlackListTicketFormStore extends TicketPluggableFormStore {
  blacklistShk?: string;
  lostSum?: string;
  needHelp = false;
  addressField = '';
  situationField = '';
  peopleField = '';

  setBlacklistShk = setter(this, 'blacklistShk');
  setLostSum = setter(this, 'lostSum');
  setNeedHelp = setter(this, 'needHelp');
  setAddress = setter(this, 'addressField');
  setSituation = setter(this, 'situationField');
  setPeople = setter(this, 'peopleField');

  constructor(...args: FormArgs) {
    super(...args);
    track(this, BlackListTicketFormStore);
  }

  get selectedEmployee(): Option | undefined {
    const { userId, fio = '' } = this.initialValues ?? {};
    return userId ? { value: userId, label: fio } : undefined;
  }

  get isHonestPartnership() {
    return this.reasonOption?.value === TTicketReason.HonestPartnership;
  }

  get partnershipFields(): TextField[] {
    return [
      { label: 'Адрес пункта', placeholder: 'Укажите адрес пункта', value: this.addressField, onChangeText: this.setAddress },
      { label: 'Описание ситуации', placeholder: 'Опишите ситуацию', value: this.situationField, onChangeText: this.setSituation },
      { label: 'Действующие лица', placeholder: 'Укажите действующие лица', value: this.peopleField, onChangeText: this.setPeople },
    ].map((field) => ({ ...field, errors: errorIf(!field.value, `Поле "${field.label}" не может быть пустым.`) }));
  }

  override get visibleFields(): FieldName[] {
    return ['pickpoint', 'reason', 'files'];
  }

  override get isPickpointLocked() {
    return true;
  }

  override get isReasonLocked() {
    return Boolean(this.selectedEmployee);
  }

  override get filesInputProps() {
    return ONLY_VIDEO;
  }

  override get filesErrors() {
    return errorIf(!this.isHonestPartnership && !this.filesType.length, 'Приложите видео');
  }

  override get pluggableComponentErrors() {
    if (this.isHonestPartnership) return this.partnershipFields.flatMap(({ errors }) => errors);
    return errorIf(!this.selectedEmployee, 'Выберите ФИО сотрудника для внесения в чёрный список.');
  }

  /** The ticket always concerns the current point, whatever the opener has named. */
  override applyPresets() {
    const { ticketStore, appStore } = this.rootStore;
    const fraud = ticketStore.ticketReasons?.find(({ id }) => id === TTicketReason.Fraud);
    this.selectReasonOption(fraud && { value: fraud.id, label: fraud.description });
    this.selectPickPointOption(optionOf(this.pickPointOptions, appStore.currentPickPoint.externalId));
  }

  override getCreateTicketRequestArgs() {
    const employee = this.isHonestPartnership ? undefined : this.selectedEmployee;
    return {
      ...super.getCreateTicketRequestArgs(),
      blacklist_user_id: employee?.value,
      blacklist_shk: this.blacklistShk,
      blacklist_help: this.needHelp,
      blacklist_amount: this.lostSum,
      description: employee
        ? `ФИО пользователя для добавления в ЧС: ${employee.label}\nID пользователя для добавления в ЧС: ${employee.value}\n\n`
        : `${this.partnershipFields.map(({ label, value }) => `${label}: ${value}\n`).join('')}\n`,
    };
  }
}
