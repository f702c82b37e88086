import type { Nursery } from '../../service/nursery';

/** The database's client never ends its timers of many seconds: a test run would wait for them. */
function forgetLongTimers() {
  for (const name of ['setTimeout', 'setInterval'] as const) {
    const start = globalThis[name];
    const startForgotten = (run: () => void, wait = 0, ...values: unknown[]) => {
      const timer: unknown = Reflect.apply(start, globalThis, [run, wait, ...values]);
      if (wait > 5000) (timer as NodeJS.Timeout).unref?.();
      return timer;
    };
    Object.assign(globalThis, { [name]: Object.assign(startForgotten, start) });
  }
}

/** Web sockets of the realtime database's client that end in a nursery of the same process. */
export function createDatabaseSocket({ realtimeDatabase }: Nursery) {
  forgetLongTimers();

  class DatabaseSocket {
    onopen?: () => void;
    onmessage?: (message: { data: string }) => void;
    onclose?: () => void;

    private readonly client = realtimeDatabase.connect('localhost:8080', {
      send: (data) => queueMicrotask(() => this.onmessage?.({ data })),
      close: () => queueMicrotask(() => this.close()),
    });

    constructor() {
      queueMicrotask(() => this.onopen?.());
    }

    send(text: string) {
      queueMicrotask(() => this.client.receive(text));
    }

    close() {
      this.client.end();
      this.onclose?.();
    }
  }
  return DatabaseSocket as unknown as typeof WebSocket;
}
