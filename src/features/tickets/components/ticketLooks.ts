import {
  IconTicketRate1,
  IconTicketRate2,
  IconTicketRate3,
  IconTicketRate4,
  IconTicketRate5,
  IconTicketStatusInProgress,
  IconTicketStatusNew,
  IconTicketStatusSuccess,
} from '@/Components/icons';
import { DATE_FORMAT, dateText } from '@/helpers/dates';
import { TicketSupportState } from '@/stores/enums';
import type { Ticket } from '../stores/Ticket';

export const gradeMap: Record<number, { title: string; icon: number; color: string }> = {
  1: { title: 'Очень плохо', icon: IconTicketRate1, color: '#FE0000' },
  2: { title: 'Плохо', icon: IconTicketRate2, color: '#FF9A00' },
  3: { title: 'Нормально', icon: IconTicketRate3, color: '#FFCA00' },
  4: { title: 'Хорошо', icon: IconTicketRate4, color: '#6CD240' },
  5: { title: 'Отлично', icon: IconTicketRate5, color: '#2D9400' },
};

export function getTicketStatusIcon({ ticketStateId }: Ticket) {
  if (ticketStateId === TicketSupportState.open) return IconTicketStatusNew;
  return ticketStateId === TicketSupportState.inProgress ? IconTicketStatusInProgress : IconTicketStatusSuccess;
}

export const ticketTime = (time?: string | null) => dateText(time, DATE_FORMAT);
