import { track } from '@/stores/track';
import { acceptedOrderOptions, errorIf, type FieldName } from './fields';
import { type FormArgs, TicketPluggableFormStore } from './TicketPluggableFormStore';

export class OpeningOrderTicketFormStore extends TicketPluggableFormStore {
  constructor(...args: FormArgs) {
    super(...args);
    track(this, OpeningOrderTicketFormStore);
  }

  override get visibleFields(): FieldName[] {
    return ['order', 'cloudLink', 'reason', 'description', 'files'];
  }

  override get orderOptions() {
    return acceptedOrderOptions(this.rootStore.orderStore.list);
  }

  override get filesErrors() {
    return errorIf(!this.filesType.length, 'Приложите фото или видео');
  }

  override getCreateTicketRequestArgs() {
    const args = super.getCreateTicketRequestArgs();
    return { ...args, pickpoint_id: undefined, description: `${args.description}\n\n${this.linkLine}` };
  }
}
