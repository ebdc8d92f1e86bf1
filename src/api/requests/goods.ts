export const goodsRequests = {};
