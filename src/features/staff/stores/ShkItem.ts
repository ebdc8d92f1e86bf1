import type { ShkStatsRecord } from '@/api/requests/staff.types';

let lastId = 0;

/** One goods code behind an employee's numbers. It never changes, so nothing in it is observed. */
export class ShkItem {
  /** Local: one code can stand in the list several times. */
  readonly id = ++lastId;

  private constructor(
    readonly employeeId: number,
    readonly statusDt: string,
    readonly statusId: number,
    readonly shkId: number,
    readonly priceLocal: number,
    readonly currencySymbol: string,
    readonly retentionPriceLocal: number,
    readonly writeOffType: number,
  ) {}

  static create(row: ShkStatsRecord) {
    return new ShkItem(
      row.employee_id,
      row.status_dt,
      row.status_id,
      row.shk_id,
      row.price_local ?? 0,
      row.currency_symbol ?? '',
      row.retention_price_local ?? 0,
      row.write_off_type,
    );
  }
}
