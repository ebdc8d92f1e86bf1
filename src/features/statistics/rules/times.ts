/** "04.05.2026" becomes "2026-05-04". */
export const toDashedDay = (dottedDay: string) => dottedDay.split('.').reverse().join('-');
