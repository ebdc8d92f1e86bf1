import { TicketSupportState, TicketTypeId } from '@/stores/enums';
import { AUTO_CLOSE_STATUS, type Ticket, type TicketSupportLog } from './Ticket';

export const hasManager = (ticket: Ticket) => Boolean(ticket.managerId);

export const hasManagerAnswer = (ticket: Ticket) => hasManager(ticket) && ticket.supportLogs.some(({ userId }) => userId !== ticket.userId);

export const hasManagerAnswerLast = (ticket: Ticket) => hasManagerAnswer(ticket) && ticket.supportLogs.at(-1)?.userId !== ticket.userId;

export const isClosed = (ticket: Ticket) => ticket.ticketStateId === TicketSupportState.closed;

export const isAutoClosed = (ticket: Ticket) => ticket.autoClose === AUTO_CLOSE_STATUS;

export const isMarkedAsUnread = (ticket: Ticket) => !ticket.isRead && ticket.ticketStateId === TicketSupportState.inProgress;

export function getMessagingAvailabilityInfo(ticket: Ticket): [allowed: boolean, text: string] {
  const waitsForOperator = [TicketTypeId.opening, TicketTypeId.balance].includes(ticket.ticketTypeId) && !hasManagerAnswer(ticket);
  return waitsForOperator ? [false, 'Вы сможете писать сообщения в этот тикет после ответа оператора'] : [true, ''];
}

/** The button under the newest message. */
export function offeredAction(ticket: Ticket): 'solve' | 'grade' | undefined {
  if (ticket.ticketStateId === TicketSupportState.open || ticket.ticketStateId === TicketSupportState.inProgress) return 'solve';
  return ticket.ticketGrade === 0 && !isAutoClosed(ticket) && (hasManager(ticket) || !isClosed(ticket)) ? 'grade' : undefined;
}

/** The ticket's own text opens the conversation. */
export function conversationOf(ticket: Ticket): TicketSupportLog[] {
  const { description, userId, createDate, imageUrls, videoUrls, documentUrls } = ticket;
  return [
    { id: -999, message: description, fio: ticket.pickPointInfo.name, userId, createDate, imageUrls, videoUrls, documentUrls },
    ...ticket.supportLogs,
  ];
}

/** The first word of a name of two or three words; any other name as it is. */
export function formatName(fullName?: string) {
  if (!fullName?.trim()) return 'Имя не указано';
  const words = fullName.split(' ');
  return words.length > 3 ? fullName : words[0];
}
