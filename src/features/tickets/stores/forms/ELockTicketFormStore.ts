import { track } from '@/stores/track';
import { errorIf, type FieldName } from './fields';
import { type FormArgs, TicketPluggableFormStore } from './TicketPluggableFormStore';

export class ELockTicketFormStore extends TicketPluggableFormStore {
  constructor(...args: FormArgs) {
    super(...args);
    track(this, ELockTicketFormStore);
  }

  override get visibleFields(): FieldName[] {
    return ['reason', 'description', 'files'];
  }

  override get filesErrors() {
    return errorIf(!this.filesType.length, 'Приложите фото ');
  }

  override getCreateTicketRequestArgs() {
    return { ...super.getCreateTicketRequestArgs(), id_order: undefined };
  }
}
