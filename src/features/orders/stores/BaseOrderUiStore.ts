import type { NewOrder } from '@/api/requests/orders.types';
import { errorText } from '@/helpers/errorText';
import { showError } from '@/helpers/messages';
import { Loadable, loadable } from '@/stores/Loadable';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';
import { orderRecord } from './orderRecord';

/** Base of the stores whose screens work on the order form. */
export class BaseOrderUiStore extends Loadable {
  constructor(readonly rootStore: RootStore) {
    super();
    track(this, BaseOrderUiStore);
  }

  get orderForm() {
    return this.rootStore.orderFormUiStore;
  }

  /** The stored order that the form was filled from. */
  get orderEntity() {
    const { orderId } = this.orderForm;
    return orderId ? this.rootStore.orderStore.getEntity(orderId) : undefined;
  }

  /** What `send` gives; nothing without an address, while another sending runs, and after a failure. */
  protected async tryCreateOrUpdateOrder<Result>(send: (record: NewOrder) => Promise<Result>, failure: string) {
    const record = orderRecord(this.orderForm, this.orderEntity);
    try {
      return record && (await loadable(this, () => send(record)));
    } catch (error) {
      showError(failure, errorText(error));
      return undefined;
    }
  }
}
