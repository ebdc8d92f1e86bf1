export const financeRequests = {};
