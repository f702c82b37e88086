import { Hono } from 'hono';
import { cors } from 'hono/cors';
import type { FcmExtras } from '@/core/push/fcmExtras';
import { createColleague } from './colleague.ts';
import type { Size } from './data/classes.ts';
import { createData } from './data/index.ts';
import { ConnectionCut, createFailures } from './failures.ts';
import * as features from './features/index.ts';
import { writeHeaders } from './features/storage/index.ts';
import { type JournalEntry, type Mail, readRequest } from './journal.ts';
import type { Arrival, Operation } from './operations.ts';
import type { Push } from './pushes.ts';
import { createRealtimeDatabase } from './realtimeDatabase.ts';
import { Refusal } from './refusals.ts';
import { expireTokens } from './sessions.ts';
import { WrongRequest } from './shapes.ts';

const operations: Operation[] = Object.values(features).flatMap((feature) => feature.operations);

interface Options {
  now?: () => Date;
  size?: Size;
  /** Takes the lines about wrong requests and sent mails. */
  print?: (line: string) => void;
}

/** Finds an operation by its whole name or by the end of its path: "GET comment/:id". */
function nameOf(short: string) {
  const [method = '', path = ''] = short.split(' ');
  const found = operations.filter(
    ({ name }) => name === short || (name.startsWith(`${method} `) && name.endsWith(`/${path}`)),
  );
  const [first, second] = found;
  if (!first) throw new Error(`The nursery has no operation "${short}".`);
  if (second) throw new Error(`"${short}" may mean "${first.name}" or "${second.name}".`);
  return first.name;
}

/** Records name the nursery's own files and pages by "nursery:/…": only a request tells its host. */
const withHost = (text: string, host: string) => text.replaceAll('nursery:/', `${host}/`);

function reply(answer: unknown, host: string) {
  if (answer instanceof Response) return answer;
  if (answer === undefined) return new Response();
  const headers = { 'content-type': 'application/json' };
  return new Response(withHost(JSON.stringify(answer), host), { headers });
}

const sessionHeaders = ['authorization', 'ignoreretry', 'x-zr-client', 'x-zr-context'];

/** Numbers only where the path says no more, so that "kid/undefined" finds no operation. */
const patternOf = (path: string) => path.replaceAll(/:\w+(?![\w{])/g, '$&{[0-9]+}');

/** A whole nursery in memory, the same at every start: the service that the app talks to. */
export function createNursery({ now = () => new Date(), size, print = console.log }: Options = {}) {
  const data = createData(now(), size);
  const journal: JournalEntry[] = [];
  const failures = createFailures(nameOf);
  const realtimeDatabase = createRealtimeDatabase();
  const pushListeners = new Set<(push: Push) => void>();

  /** Reaches every device on which one of the receivers is signed in. */
  function push(receivers: { email: string }[], title: string, extras: FcmExtras = {}) {
    const isReceiver = ({ email }: { email: string }) =>
      receivers.some((receiver) => receiver.email === email);
    const tokens = data.pushTokens.filter(isReceiver).map(({ token }) => token);
    const content = { notification: { title }, data: { extras: JSON.stringify(extras) } };
    const message = { messageId: crypto.randomUUID(), ...content };
    for (const listener of pushListeners) listener({ tokens, message });
  }

  function complain(entry: JournalEntry, message: string, status: number) {
    entry.complaint = message;
    print(`✗ ${entry.method} ${entry.path} answers ${status}: ${message}`);
    return Response.json({ message }, { status });
  }

  async function answer({ answer }: Operation, arrival: Arrival, host: string) {
    try {
      return reply(await answer(arrival), host);
    } catch (error) {
      if (error instanceof Refusal) return Response.json(error.body, { status: error.status });
      if (error instanceof WrongRequest)
        return complain(arrival.request, error.message, error.status);
      throw error;
    }
  }

  const app = new Hono<{ Bindings: { entry: JournalEntry; isAside?: boolean } }>();
  app.use(
    cors({
      origin: '*',
      allowMethods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
      allowHeaders: [...sessionHeaders, ...Object.keys(writeHeaders)],
    }),
  );
  for (const operation of operations) {
    const [method = '', path = ''] = operation.name.split(' ');
    app.on(method, patternOf(path), ({ env: { entry: request, isAside }, req }) => {
      request.operation = operation.name;
      const host = new URL(req.url).origin;
      const sendMail = (mail: Mail) => {
        const link = withHost(mail.link, host);
        request.mails.push({ ...mail, link });
        print(`✉ ${mail.to}: ${mail.subject}\n  ${link}`);
      };
      const params = req.param();
      const arrival = { request, params, data, realtimeDatabase, now: now(), sendMail, push };
      const work = () => answer(operation, arrival, host);
      return isAside ? work() : failures.around(operation.name, req.raw.signal, work);
    });
  }
  app.notFound(({ env }) => complain(env.entry, 'the nursery has no such operation', 404));
  app.onError((error, { env: { entry } }) => {
    if (error instanceof ConnectionCut) throw error;
    return complain(entry, `the nursery itself broke: ${error.stack}`, 500);
  });

  return {
    /** Every record of the nursery; tests may change them. */
    data,
    /** Every request since the start, but for browsers' preflights. */
    journal,
    /** The requests of one operation, as in "GET comment/:id". */
    requests: (operation: string) => {
      const name = nameOf(operation);
      return journal.filter((entry) => entry.operation === name);
    },
    failures,
    /** Where the buses are. */
    realtimeDatabase,
    push,
    onPush: (listener: (push: Push) => void) => pushListeners.add(listener),
    /**
     * Another teacher, who acts between two steps of a test. The journal does not tell of it, and no
     * failure befalls it.
     */
    colleague: (name: string) =>
      createColleague(
        data,
        async (request) => {
          const entry = await readRequest(request, now());
          return app.fetch(request, { entry, isAside: true });
        },
        name,
      ),
    /** Signs everybody out: tokens issued so far are refused with 401. */
    expireTokens: () => expireTokens(data),
    /** Back to the first minute: records, journal and failures; a "large" nursery when asked for. */
    reset(newSize = size) {
      failures.forget();
      realtimeDatabase.reset();
      journal.length = 0;
      Object.defineProperties(data, Object.getOwnPropertyDescriptors(createData(now(), newSize)));
    },
    async fetch(request: Request): Promise<Response> {
      const entry = await readRequest(request, now());
      if (request.method !== 'OPTIONS') journal.push(entry);
      const response = await app.fetch(request, { entry });
      entry.status = response.status;
      return response;
    },
  };
}

export type Nursery = ReturnType<typeof createNursery>;
