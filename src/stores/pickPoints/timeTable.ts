/** Times are "HH:mm". */
export type WorkHours = { open: string; close: string };
export type WeekDay = 'monday' | 'tuesday' | 'wednesday' | 'thursday' | 'friday' | 'saturday' | 'sunday';

export interface TimeTable {
  daily: WorkHours;
  sat: WorkHours;
  sun: WorkHours;
  days?: Record<WeekDay, WorkHours & { isDayOff: boolean }>;
}

export function parseTimeTable(text: string | null | undefined): TimeTable | undefined {
  if (!text) return undefined;
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
}
