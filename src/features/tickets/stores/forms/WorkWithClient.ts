import { showModal } from '@/helpers/messages';
import { track } from '@/stores/track';
import { type FormArgs, TicketPluggableFormStore } from './TicketPluggableFormStore';

export class WorkWithClient extends TicketPluggableFormStore {
  constructor(...args: FormArgs) {
    super(...args);
    track(this, WorkWithClient);
  }

  override onPickPointChange() {
    if (!this.selectedPickPoint || this.selectedPickPoint.zlCompany) return;
    showModal('Внимание', `Тикет по теме "${this.typeLabel}" можно создавать только для фирменных ПВЗ.\n\nВыберите другой ПВЗ`);
    this.pickpointOption = undefined;
  }
}
