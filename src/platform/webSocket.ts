export const createWebSocket = (url: string) => new WebSocket(url);
