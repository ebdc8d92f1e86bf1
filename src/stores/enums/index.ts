export * from './goodsAndPayments';
export * from './pointsAndUsers';
export * from './ticketsAndReports';
