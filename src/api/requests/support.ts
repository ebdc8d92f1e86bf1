export const supportRequests = {};
