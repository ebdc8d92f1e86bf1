import { WebSocket } from 'ws';

export const createWebSocket = (url: string) => new WebSocket(url);
