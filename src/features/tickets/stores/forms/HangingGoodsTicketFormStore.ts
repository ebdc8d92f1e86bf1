import { runInAction } from 'mobx';
import { requests } from '@/api/requests';
import { TicketTypeId } from '@/stores/enums';
import { track } from '@/stores/track';
import { disputeVideos, writeOffSkReasonToNumericCodes } from './disputeVideos';
import type { FieldName } from './fields';
import type { FormArgs } from './TicketPluggableFormStore';
import { VideoSlotsFormStore } from './VideoSlotsFormStore';

export class HangingGoodsTicketFormStore extends VideoSlotsFormStore {
  readonly good = this.initialValues?.good;
  readonly canCreateTicket = Boolean(this.good?.shk);
  shkHistoryLoading = false;

  constructor(...args: FormArgs) {
    super(...args);
    track(this, HangingGoodsTicketFormStore, { good: false });
  }

  override get visibleFields(): FieldName[] {
    return this.canCreateTicket ? ['pickpoint'] : [];
  }

  override get isPickpointLocked() {
    return true;
  }

  /** Until the history has come there are no slots, and the dispute would go without its videos. */
  override get disableSubmitButton() {
    return !this.canCreateTicket || this.shkHistoryLoading;
  }

  override get pluggableComponentErrors() {
    return this.slotErrors;
  }

  override onPickPointChange() {
    void this.loadShksAndBoxHistory();
  }

  async loadShksAndBoxHistory() {
    const { good, selectedPickPoint: point } = this;
    if (!good?.shk || !point) return;
    this.shkHistoryLoading = true;
    const history = await requests
      .getShksAndBoxHistory({ shks: [Number(good.shk)], pickpoint_id: point.externalId, shard: point.shardFromUrl })
      .catch(() => undefined);
    runInAction(() => {
      this.slots = disputeVideos(good, history).map((label) => ({ label }));
      this.shkHistoryLoading = false;
    });
  }

  override getCreateTicketRequestArgs() {
    const typed = this.slots.map(({ label, link }) => (link === undefined ? '' : `${label}:\n ${link}\n`));
    const links = typed.join(',').replace(/,+$/, '');
    return {
      ...super.getCreateTicketRequestArgs(),
      ticket_type_id: this.rootStore.appStore.currentPickPoint.zlCompany ? TicketTypeId.hangingGoodsFirm : TicketTypeId.hangingGoods,
      reason: writeOffSkReasonToNumericCodes[this.good?.reason ?? ''] ?? 0,
      description: `ПВЗ: ${this.pickpointOption?.value} \nШК: ${this.good?.shk} \n${links} \n`,
    };
  }
}
