import { Latest } from '@/stores/Latest';
import { setter } from '@/stores/setter';
import { track } from '@/stores/track';
import { errorIf, type FieldName } from './fields';
import { type FormArgs, TicketPluggableFormStore } from './TicketPluggableFormStore';

export class ChangingOwnerTicketFormStore extends TicketPluggableFormStore {
  newOwnerPhone = '';
  newOwnerUserId?: number;
  canCreateTicket = true;
  readonly #lookups = new Latest({ busy: this });

  setCanCreateTicket = setter(this, 'canCreateTicket');

  constructor(...args: FormArgs) {
    super(...args);
    track(this, ChangingOwnerTicketFormStore);
  }

  override get visibleFields(): FieldName[] {
    return ['pickpoint', 'reason'];
  }

  override get disableSubmitButton() {
    return !this.canCreateTicket;
  }

  get newOwnerPhoneErrors() {
    const phone = this.newOwnerPhone.trim();
    return [
      ...errorIf(!phone, 'Укажите телефон нового собственника'),
      ...errorIf(/\D/.test(phone), 'Поле "Номер телефона нового собственника" может содержать только цифры'),
    ];
  }

  override get pluggableComponentErrors() {
    return [...this.newOwnerPhoneErrors, ...errorIf(!this.newOwnerUserId, 'Подтвердите телефон нового собственника')];
  }

  /** Withdraws the confirmation, also one that is still under way: the keyboard works beneath the spinner. */
  setNewOwnerPhone(phone: string) {
    this.#lookups.drop();
    this.newOwnerPhone = phone;
    this.newOwnerUserId = undefined;
  }

  async getNewOwnerOwnerId() {
    await this.#lookups.load(
      () => this.rootStore.ticketStore.tryGetOwnerIdByPhone(this.newOwnerPhone),
      (id) => {
        if (id) this.newOwnerUserId = id;
      },
    );
  }

  override getCreateTicketRequestArgs() {
    const point = this.pickpointOption;
    return {
      ...super.getCreateTicketRequestArgs(),
      new_owner_user_id: this.newOwnerUserId,
      description: `${this.reasonLine}Адрес ПВЗ: ${point?.label}\nID ПВЗ: ${point?.value}\nID нового собственника: ${this.newOwnerUserId}\n`,
    };
  }
}
