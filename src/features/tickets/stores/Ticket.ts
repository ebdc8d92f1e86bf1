import { observableRef } from 'mobx';
import type { SupportLogRecord, TicketRecord } from '@/api/requests/support.types';
import { TicketSupportState } from '@/stores/enums';
import { track } from '@/stores/track';

export const AUTO_CLOSE_STATUS = 1;

/** Support's staff are shown by their first name only. */
function displayName(fio: string, fromOtherUser: boolean) {
  return !fromOtherUser || !fio || fio.includes('Поинт') ? fio : `Менеджер ${fio.split(' ')[0]}`;
}

/** One message of a conversation. It never changes: a refresh brings a new list. */
export class TicketSupportLog {
  id?: number;
  ticketId?: number;
  userId?: number;
  message = '';
  createDate = '';
  imageUrls: string[] = [];
  videoUrls: string[] = [];
  documentUrls: string[] = [];
  isSend?: boolean;
  fio?: string;
  isManager?: boolean;

  static create(record: SupportLogRecord, fromOtherUser: boolean): TicketSupportLog {
    return {
      id: record.id,
      ticketId: record.ticket_id,
      userId: record.user_id,
      message: record.message,
      createDate: record.create_date,
      imageUrls: record.image_urls ?? [],
      videoUrls: record.video_urls ?? [],
      documentUrls: record.document_urls ?? [],
      isSend: record.is_send,
      fio: displayName(record.fio ?? '', fromOtherUser),
      isManager: record.is_manager,
    };
  }
}

export class TicketHistory {
  userId = 0;
  fio = '';
  createDate = '';
  state = 0;
  stateName = '';
  ticketId = 0;

  static create({
    user_id,
    fio,
    create_date,
    state,
    state_name,
    ticket_id,
  }: NonNullable<TicketRecord['ticket_history']>[number]): TicketHistory {
    return { userId: user_id, fio, createDate: create_date, state, stateName: state_name, ticketId: ticket_id };
  }
}

export class Ticket {
  id = 0;
  /** The author. */
  userId = 0;
  inn?: string;
  createDate = '';
  finishDate?: string | null;
  updateDate?: string;
  description = '';
  pickPointId?: number | null;
  pickPointInfo: { pickPointId?: number; phone?: number | string; name?: string } = {};
  orderId?: number | null;
  imageUrls: string[] = [];
  videoUrls: string[] = [];
  documentUrls: string[] = [];
  ticketTypeId = 0;
  ticketTypeName = '';
  ticketStateId: TicketSupportState = TicketSupportState.open;
  /** 0 while not graded. */
  ticketGrade = 0;
  gradeComment?: string;
  openAfterAnswer?: boolean;
  isRead = false;
  managerId?: number | null;
  autoClose?: number;
  supportLogs: TicketSupportLog[] = [];
  ticketHistory: TicketHistory[] = [];

  constructor() {
    track(this, Ticket, { supportLogs: observableRef, ticketHistory: observableRef });
  }

  static create(record: TicketRecord): Ticket {
    const point = record.pick_point_info;
    return Object.assign(new Ticket(), {
      id: record.id,
      userId: record.user_id,
      inn: record.inn,
      createDate: record.create_date,
      finishDate: record.finish_date,
      updateDate: record.update_date,
      description: record.description,
      pickPointId: record.pick_point_id,
      pickPointInfo: point ? { pickPointId: point.pick_point_id, phone: point.phone, name: point.name } : {},
      orderId: record.order_id,
      imageUrls: record.image_urls ?? [],
      videoUrls: record.video_urls ?? [],
      documentUrls: record.document_urls ?? [],
      ticketTypeId: record.ticket_type_id,
      ticketTypeName: record.ticket_type_name,
      ticketStateId: record.ticket_state_id,
      ticketGrade: record.ticket_grade ?? 0,
      gradeComment: record.grade_comment,
      openAfterAnswer: record.open_after_answer,
      isRead: record.is_read ?? false,
      managerId: record.manager_id,
      autoClose: record.auto_closed,
      supportLogs: (record.support_logs ?? []).map((log) => TicketSupportLog.create(log, log.user_id !== record.user_id)),
      ticketHistory: (record.ticket_history ?? []).map(TicketHistory.create),
    } satisfies Partial<Ticket>);
  }
}
