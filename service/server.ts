import { getRequestListener } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { createServer, type Server, ServerResponse } from 'node:http';
import { createAppFiles } from './appFiles.ts';
import { createAppProxy } from './appProxy.ts';
import { createControl } from './control.ts';
import { createDatabaseSockets } from './databaseSockets.ts';
import { ConnectionCut } from './failures.ts';
import { driveBus } from './features/buses/drive.ts';
import { createNursery } from './nursery.ts';
import { createPushSockets } from './pushes.ts';

interface Options extends NonNullable<Parameters<typeof createNursery>[0]> {
  /** 0 takes any free port. */
  port?: number;
  host?: string;
  /** A folder with the built app. */
  appDir?: string;
  /** The address of the development bundler. */
  appProxy?: string;
}

const isOwnPath = (url = '') =>
  /^\/(api|anonymous-api|auth|public|chat-page|storage|nursery)(\/|\?|$)/.test(url) ||
  // A record of the realtime database, which has no path of its own.
  /^\/[0-9a-z]{1,4}(\/[0-9a-z]{1,6})?\.json$/.test(url);

function listen(server: Server, port: number, host: string) {
  return new Promise<number>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, () => {
      const address = server.address();
      resolve(typeof address === 'object' && address ? address.port : port);
    });
  });
}

/** The nursery and the app behind one port. */
export async function startServer({
  port = 0,
  host = '127.0.0.1',
  appDir,
  appProxy,
  ...options
}: Options = {}) {
  const nursery = createNursery(options);
  const control = createControl(nursery);
  const sockets = [createPushSockets(nursery), createDatabaseSockets(nursery)];
  const answerOwn = getRequestListener(
    async (request, { outgoing }) => {
      try {
        const isControl = new URL(request.url).pathname.startsWith('/nursery/');
        return await (isControl ? control : nursery).fetch(request);
      } catch (error) {
        if (!(error instanceof ConnectionCut && outgoing instanceof ServerResponse)) throw error;
        // A browser repeats a request by itself when the connection ends before any answer.
        outgoing.writeHead(200, { 'content-length': 1 }).flushHeaders();
        outgoing.destroy();
        return RESPONSE_ALREADY_SENT;
      }
    },
    { overrideGlobalObjects: false },
  );
  const proxy = appProxy ? createAppProxy(appProxy) : undefined;
  const noApp = () => new Response('This server runs without the app.', { status: 404 });
  const answerApp =
    proxy?.request ??
    getRequestListener(appDir ? createAppFiles(appDir) : noApp, { overrideGlobalObjects: false });

  const server = createServer((incoming, outgoing) => {
    (isOwnPath(incoming.url) ? answerOwn : answerApp)(incoming, outgoing);
  });
  server.on('upgrade', (incoming, socket, head) => {
    if (sockets.some((kind) => kind.take(incoming, socket, head))) return;
    if (proxy) proxy.upgrade(incoming, socket, head);
    else socket.destroy();
  });

  return {
    nursery,
    url: `http://localhost:${await listen(server, port, host)}`,
    close() {
      for (const kind of sockets) kind.close();
      server.closeAllConnections();
      return new Promise<void>((resolve) => server.close(() => resolve()));
    },
  };
}

if (import.meta.main) {
  const { PORT = '8080', HOST: host = '0.0.0.0', APP_DIR, APP_PROXY, SIZE } = process.env;
  const size = SIZE === 'large' ? SIZE : 'usual';
  const options = { port: Number(PORT), host, appDir: APP_DIR, appProxy: APP_PROXY, size } as const;
  void startServer(options).then(({ nursery, url }) => {
    driveBus(nursery);
    console.log(`The nursery listens at ${url}`);
  });
}
