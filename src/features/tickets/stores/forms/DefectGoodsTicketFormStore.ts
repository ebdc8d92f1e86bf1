import { track } from '@/stores/track';
import { errorIf, type FieldName } from './fields';
import type { FormArgs } from './TicketPluggableFormStore';
import { VideoSlotsFormStore } from './VideoSlotsFormStore';

export class DefectGoodsTicketFormStore extends VideoSlotsFormStore {
  readonly good = this.initialValues?.good;
  readonly canCreateTicket = Boolean(this.initialValues) && this.good?.shk !== 0;

  constructor(...args: FormArgs) {
    super(...args);
    track(this, DefectGoodsTicketFormStore, { good: false });
  }

  override get visibleFields(): FieldName[] {
    return this.good && this.canCreateTicket ? ['pickpoint'] : [];
  }

  override get pluggableComponentErrors() {
    return [...this.slotErrors, ...errorIf(this.description.length < 30, 'Описание должно быть не менее 30 символов')];
  }

  override applyPresets() {
    super.applyPresets();
    this.slots = [
      { label: 'Прикрепите ссылку или файл с камер видеонаблюдения, где виден момент работы с клиентом на ПВЗ (обнаружение брака)' },
    ];
  }

  override getCreateTicketRequestArgs() {
    const code = this.good?.shk ? `ШК: ${this.good.shk}` : 'Шк отсутствует';
    return {
      ...super.getCreateTicketRequestArgs(),
      description: `${code}\n\nКомментарий ${this.description}\n\nПрикрепленная ссылка ${this.slots[0]?.link || 'отсутствует'}\n\n`,
    };
  }
}
