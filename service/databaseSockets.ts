import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer } from 'ws';
import type { Nursery } from './nursery.ts';

/** Takes the web sockets of the realtime database's clients, and says whether one was theirs. */
export function createDatabaseSockets({ realtimeDatabase }: Nursery) {
  const sockets = new WebSocketServer({ noServer: true });
  return {
    take(request: IncomingMessage, stream: Duplex, head: Buffer) {
      if (!request.url?.startsWith('/.ws')) return false;
      sockets.handleUpgrade(request, stream, head, (socket) => {
        const client = realtimeDatabase.connect(request.headers.host ?? '', {
          send: (text) => socket.send(text),
          close: () => socket.terminate(),
        });
        socket.on('message', (data: Buffer) => client.receive(data.toString()));
        socket.on('close', client.end);
      });
      return true;
    },
    close() {
      for (const socket of sockets.clients) socket.terminate();
    },
  };
}
