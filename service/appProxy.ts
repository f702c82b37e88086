import { type IncomingMessage, request, type ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';
import { text } from 'node:stream/consumers';
import { withPushes } from './pushes.ts';

/** Passes requests and web sockets on to the development bundler. */
export function createAppProxy(address: string) {
  const { hostname, port } = new URL(address);
  const pass = ({ method, url, headers }: IncomingMessage) =>
    request({ hostname, port, method, path: url, headers });

  return {
    request(incoming: IncomingMessage, outgoing: ServerResponse) {
      // Pages are changed on their way, so they must come as they are written.
      if (incoming.headers.accept?.includes('text/html'))
        delete incoming.headers['accept-encoding'];
      const passed = pass(incoming);
      passed.on('response', async (answer) => {
        const isPage = answer.headers['content-type']?.startsWith('text/html');
        if (isPage) delete answer.headers['content-length'];
        outgoing.writeHead(answer.statusCode ?? 502, answer.headers);
        if (isPage) outgoing.end(withPushes(await text(answer)));
        else answer.pipe(outgoing);
      });
      passed.on('error', () => {
        if (!outgoing.headersSent) outgoing.writeHead(502);
        outgoing.end('The bundler does not answer.');
      });
      incoming.pipe(passed);
    },

    upgrade(incoming: IncomingMessage, socket: Duplex, head: Buffer) {
      const passed = pass(incoming);
      passed.on('upgrade', ({ rawHeaders }, target, targetHead) => {
        const headers = rawHeaders.map((part, index) => part + (index % 2 === 0 ? ': ' : '\r\n'));
        socket.write(`HTTP/1.1 101 Switching Protocols\r\n${headers.join('')}\r\n`);
        socket.write(targetHead);
        target.write(head);
        target.pipe(socket).pipe(target);
        target.on('error', () => socket.destroy());
        socket.on('error', () => target.destroy());
      });
      passed.on('error', () => socket.destroy());
      passed.end();
    },
  };
}
