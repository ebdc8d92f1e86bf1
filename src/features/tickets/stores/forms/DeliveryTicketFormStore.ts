import { showModal } from '@/helpers/messages';
import { TicketReasonId, TTicketReason } from '@/stores/enums';
import { track } from '@/stores/track';
import { errorIf, type FieldName, type Option, VISIBLE_FIELDS } from './fields';
import { type FormArgs, TicketPluggableFormStore } from './TicketPluggableFormStore';

export class DeliveryTicketFormStore extends TicketPluggableFormStore {
  constructor(...args: FormArgs) {
    super(...args);
    track(this, DeliveryTicketFormStore);
  }

  override get visibleFields(): readonly FieldName[] {
    if (this.reasonOption?.value === TTicketReason.UnreturnedBoxes) return [...VISIBLE_FIELDS, 'amount'];
    return this.reasonOption?.value === TTicketReason.WithholdingForReceipt ? [...VISIBLE_FIELDS, 'link'] : VISIBLE_FIELDS;
  }

  override get amountErrors() {
    const count = Number(this.amount);
    return [...errorIf(!(count > 0), 'Укажите количество'), ...errorIf(count > 99 || count < 1, 'Минимум: 1, Mаксимум; 99')];
  }

  override get linkErrors() {
    return errorIf(!this.link.trim(), 'Нужно прикрепить ссылку');
  }

  override get descriptionErrors() {
    return this.reasonOption?.value === TTicketReason.UnreturnedBoxes ? [] : super.descriptionErrors;
  }

  override get filesErrors() {
    return errorIf(!this.filesType.length && this.reasonOption?.value !== TTicketReason.DeliveryIssues, 'Приложите фото или видео');
  }

  override selectReasonOption(option?: Option) {
    if (option?.value === this.reasonOption?.value) return;
    if (option?.value === TicketReasonId.firstDeliveryDelay)
      showModal(
        'Внимание',
        `Тикет с причиной: "${option.label}", можно создать только 1 раз для одного ПВЗ. Будьте внимательны при создании обращения.`,
      );
    this.amount = '';
    this.description = '';
    this.link = '';
    this.reasonOption = option;
  }

  override getCreateTicketRequestArgs() {
    const { amount } = this;
    return {
      ...super.getCreateTicketRequestArgs(),
      id_order: undefined,
      return_boxes_count: amount ? Number(amount) : undefined,
      description: `${this.reasonLine}Описание проблемы: ${this.description}\n\n${this.linkLine}${amount && `Количество коробок: ${amount} шт.\n\n`}`,
    };
  }
}
