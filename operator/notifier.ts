import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { validToken } from './route';
import type { State } from './state';

/** Relays each frame to the other sockets that listed the frame's point. */
export class Notifier {
  private readonly server = new WebSocketServer({ noServer: true });
  private readonly listeners = new Map<WebSocket, string[]>();

  /** The external ids of each open socket. */
  get sockets() {
    return [...this.listeners.values()];
  }

  accept(state: State, request: IncomingMessage, connection: Duplex, head: Buffer) {
    const { pathname, searchParams } = new URL(request.url ?? '', 'http://operator');
    connection.on('error', () => {});
    if (pathname !== '/notifier/' || !validToken(state, 'ws', searchParams.get('token'))) {
      connection.end('HTTP/1.1 401 Unauthorized\r\n\r\n');
      return;
    }
    this.server.handleUpgrade(request, connection, head, (socket) => {
      this.listeners.set(socket, searchParams.get('pickpointIds')?.split(',') ?? []);
      socket.on('close', () => this.listeners.delete(socket));
      socket.on('error', () => socket.terminate());
      socket.on('message', (frame) => {
        try {
          this.send(JSON.parse(String(frame)), socket);
        } catch {
          socket.close(1007, 'A frame is a JSON record');
        }
      });
    });
  }

  send(message: { pickPointId: unknown; [key: string]: unknown }, sender?: WebSocket) {
    const point = String(message.pickPointId);
    for (const [socket, ids] of this.listeners) if (socket !== sender && ids.includes(point)) socket.send(JSON.stringify(message));
  }

  /** Cuts every socket without a closing handshake, as a lost connection does. */
  drop() {
    for (const socket of this.listeners.keys()) socket.terminate();
    this.listeners.clear();
  }
}
