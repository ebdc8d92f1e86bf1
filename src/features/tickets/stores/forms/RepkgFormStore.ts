import { setter } from '@/stores/setter';
import { track } from '@/stores/track';
import type { FieldName } from './fields';
import { type FormArgs, TicketPluggableFormStore } from './TicketPluggableFormStore';

export class RepkgFormStore extends TicketPluggableFormStore {
  videoUrl = '';

  setVideoUrl = setter(this, 'videoUrl');

  constructor(...args: FormArgs) {
    super(...args);
    track(this, RepkgFormStore);
  }

  override get visibleFields(): FieldName[] {
    return ['reason', 'description', 'files'];
  }

  override getCreateTicketRequestArgs() {
    const args = super.getCreateTicketRequestArgs();
    return { ...args, description: `${args.description}${this.videoUrl && `\n Ссылка на видео: ${this.videoUrl}`}` };
  }
}
