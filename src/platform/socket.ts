import { createWebSocket } from './webSocket';

export interface SocketHandlers {
  onMessage(event: { data: unknown }): void;
  onClose(event: { wasClean: boolean }): void;
}

export interface Socket {
  /** Dropped unless the socket is open. */
  send(text: string): void;
  /** The handlers hear nothing more, not even of this close. */
  close(code: number, reason: string): void;
}

const CONNECTION_LOST = 1006;

export function openSocket(url: string, { onMessage, onClose }: SocketHandlers): Socket {
  const socket = createWebSocket(url);
  socket.onmessage = onMessage;
  // On a phone the event's own `wasClean` is always false.
  socket.onclose = ({ code }) => onClose({ wasClean: code !== CONNECTION_LOST });
  // Every error is followed by a close.
  socket.onerror = () => {};
  return {
    send(text) {
      if (socket.readyState === socket.OPEN) socket.send(text);
    },
    close(code, reason) {
      socket.onmessage = null;
      socket.onclose = null;
      socket.close(code, reason);
    },
  };
}
