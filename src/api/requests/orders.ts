export const orderRequests = {};
