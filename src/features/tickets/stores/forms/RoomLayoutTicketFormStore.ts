import type { AttachedFile } from '@/helpers/fileKinds';
import { setter } from '@/stores/setter';
import { track } from '@/stores/track';
import { acceptedOrderOptions, errorIf, type FieldName } from './fields';
import { type FormArgs, TicketPluggableFormStore } from './TicketPluggableFormStore';

export class RoomLayoutTicketFormStore extends TicketPluggableFormStore {
  btiDocument: AttachedFile = { uri: '' };
  generalPhoto: AttachedFile = { uri: '' };

  setBtiDocument = setter(this, 'btiDocument');
  setGeneralPhoto = setter(this, 'generalPhoto');

  constructor(...args: FormArgs) {
    super(...args);
    track(this, RoomLayoutTicketFormStore);
  }

  override get visibleFields(): FieldName[] {
    return ['order', 'cloudLink'];
  }

  override get orderOptions() {
    return acceptedOrderOptions(this.rootStore.orderStore.list);
  }

  override get pluggableComponentErrors() {
    return [
      ...errorIf(!this.btiDocument.uri, 'Приложите план БТИ'),
      ...errorIf(!this.generalPhoto.uri, 'Приложите фото фасада здания днем'),
    ];
  }

  override getCreateTicketRequestArgs() {
    return {
      ...super.getCreateTicketRequestArgs(),
      pickpoint_id: undefined,
      description: this.linkLine,
      filesType: [this.btiDocument, this.generalPhoto],
    };
  }
}
