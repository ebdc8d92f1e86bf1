import type { SessionRecord } from '@/api/requests/account.types';
import { getDate } from '@/helpers/dates';

export type SessionId = SessionRecord['session_id'];

/** One device on which the account is signed in. A load replaces it whole. */
export class Session {
  readonly sessionId: SessionId;
  /** The session of this very device. */
  readonly isActual: boolean;
  readonly deviceType: string;
  readonly updated: string;
  readonly formattedUpdated: string;
  readonly formattedDeviceName: string;
  readonly formattedAppVersion: string;

  private constructor(
    record: SessionRecord,
    readonly id: number,
  ) {
    this.sessionId = record.session_id;
    this.isActual = Boolean(record.is_actual);
    this.deviceType = record.device_type;
    this.updated = record.updated;
    this.formattedUpdated = record.updated ? getDate(record.updated) : '';
    this.formattedDeviceName = record.device_name || 'Неизвестное устройство';
    this.formattedAppVersion = record.app_version || 'Версия неопределена';
  }

  static create(record: SessionRecord, position: number) {
    return new Session(record, position);
  }
}
