export const boxRequests = {};
