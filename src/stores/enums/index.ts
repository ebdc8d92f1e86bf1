export * from './broker';
export * from './goodsAndPayments';
export * from './pointsAndUsers';
export * from './ticketsAndReports';
