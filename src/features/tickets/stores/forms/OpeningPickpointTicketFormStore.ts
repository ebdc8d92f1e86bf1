import { PickpointOrderSubsidyType, TicketReasonId } from '@/stores/enums';
import type { Order } from '@/stores/orders/Order';
import { track } from '@/stores/track';
import { errorIf, type FieldName } from './fields';
import { type FormArgs, TicketPluggableFormStore } from './TicketPluggableFormStore';

const ANY_SUBSIDY_FROM = new Date(2022, 7, 15);
const HIGH_SUBSIDY_FROM = new Date(2022, 9, 17);

function earnsSignBoard({ isDeleted, haveSubsidy, subsidyType, created }: Order) {
  if (isDeleted || !haveSubsidy || !created) return false;
  const time = new Date(created);
  return time >= HIGH_SUBSIDY_FROM ? subsidyType === PickpointOrderSubsidyType.PICKPOINT_ORDER_SUBSIDY_TYPE_HIGH : time >= ANY_SUBSIDY_FROM;
}

export class OpeningPickpointTicketFormStore extends TicketPluggableFormStore {
  readonly isSignBoardReasonAvailable = this.rootStore.orderStore.list.some(earnsSignBoard);

  constructor(...args: FormArgs) {
    super(...args);
    track(this, OpeningPickpointTicketFormStore);
  }

  get isReactivation() {
    return this.reasonOption?.value === TicketReasonId.reactivation;
  }

  override get visibleFields(): FieldName[] {
    const hasComment = [TicketReasonId.openingPickpoint, TicketReasonId.signBoard].some((id) => id === this.reasonOption?.value);
    return hasComment ? ['pickpoint', 'reason', 'description'] : ['pickpoint', 'reason'];
  }

  override get filtredReasonOptions() {
    return super.filtredReasonOptions.filter(({ value }) => this.isSignBoardReasonAvailable || value !== TicketReasonId.signBoard);
  }

  override get pickpointErrors() {
    return [
      ...super.pickpointErrors,
      ...errorIf(
        this.isReactivation && this.selectedPickPoint?.isActive,
        `Для темы "${this.reasonOption?.label}" нужно выбрать неактивный ПВЗ`,
      ),
    ];
  }

  override getCreateTicketRequestArgs() {
    const deactivation = this.isReactivation ? `Причина деактивации: ${this.selectedPickPoint?.inactiveReason ?? ''}\n` : '';
    const comment = this.shows('description') ? `\nКомментарий: ${this.description}` : '';
    return {
      ...super.getCreateTicketRequestArgs(),
      description: `${this.reasonLine}ПВЗ: ${this.pickpointOption?.value} \n${deactivation}${comment}`,
    };
  }
}
