import { track } from '@/stores/track';
import { HANDOVER_VIDEO } from './disputeVideos';
import { errorIf, type FieldName } from './fields';
import type { FormArgs } from './TicketPluggableFormStore';
import { linkErrorsOf, VideoSlotsFormStore } from './VideoSlotsFormStore';

const VIDEOS = [
  'Прикрепите видео приемки товара',
  'Прикрепите видео работы с клиентом/ обнаружения подмены товара',
  'Прикрепите видео формирования возвратной коробки от открытия до ее закрытия',
  HANDOVER_VIDEO,
];

export class ReplaceGoodsTicketFormStore extends VideoSlotsFormStore {
  readonly goods = this.initialValues?.goods;

  constructor(...args: FormArgs) {
    super(...args);
    track(this, ReplaceGoodsTicketFormStore, { goods: false });
  }

  override get visibleFields(): FieldName[] {
    return ['pickpoint'];
  }

  override get isPickpointLocked() {
    return true;
  }

  override get disableSubmitButton() {
    return !this.goods;
  }

  override get pluggableComponentErrors() {
    return [
      ...new Set(this.slots.flatMap(({ link }) => linkErrorsOf(link))),
      ...this.slotErrors,
      ...errorIf(!this.description.trim(), 'Комментарий к товару должен быть заполненным'),
    ];
  }

  override applyPresets() {
    super.applyPresets();
    this.slots = VIDEOS.map((label) => ({ label }));
  }

  override getCreateTicketRequestArgs() {
    const links = this.slots.flatMap(({ label, link }) => (link ? `${label}:\n ${link}` : [])).join(',');
    return {
      ...super.getCreateTicketRequestArgs(),
      suspended_shk: Number(this.goods?.shk),
      price: this.goods?.price,
      writeoff_reason: this.goods?.description,
      description: `ПВЗ: ${this.pickpointOption?.value} \nШК: ${this.goods?.shk} \n${this.description}\n${links} \n`,
    };
  }
}
