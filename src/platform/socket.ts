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
/** An iPhone reports a connection that ended without a closing frame as 1001, with this reason. */
const LOST_ON_IOS = 'Stream end encountered';

export function openSocket(url: string, { onMessage, onClose }: SocketHandlers): Socket {
  const socket = createWebSocket(url);
  socket.onmessage = onMessage;
  // On a phone the event's own `wasClean` is always false.
  socket.onclose = ({ code, reason }) => onClose({ wasClean: code !== CONNECTION_LOST && reason !== LOST_ON_IOS });
  // Every error is followed by a close.
  socket.onerror = () => {};
  return {
    send(text) {
      if (socket.readyState === socket.OPEN) socket.send(text);
    },
    close(code, reason) {
      socket.onmessage = null;
      socket.onclose = null;
      // Android ignores the closing of a socket that is still connecting, and opens it all the same.
      socket.onopen = () => socket.close(code, reason);
      socket.close(code, reason);
    },
  };
}
