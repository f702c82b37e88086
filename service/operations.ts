import type { FcmExtras } from '@/core/push/fcmExtras';
import type { NurseryData } from './data/index.ts';
import type { JournalEntry, Mail } from './journal.ts';
import type { createRealtimeDatabase } from './realtimeDatabase.ts';
import { visitors } from './sessions.ts';
import { check, type Shape, type Shaped } from './shapes.ts';

type Param<Name extends string> = Name extends `${infer Text}{${string}`
  ? { [K in Text]: string }
  : { [K in Name]: number };
type Params<Path extends string> = Path extends `${string}:${infer Name}/${infer Rest}`
  ? Param<Name> & Params<Rest>
  : Path extends `${string}:${infer Name}`
    ? Param<Name>
    : unknown;

/** A request that has found its operation. */
export interface Arrival {
  request: JournalEntry;
  params: Record<string, string>;
  data: NurseryData;
  realtimeDatabase: ReturnType<typeof createRealtimeDatabase>;
  now: Date;
  sendMail: (mail: Mail) => void;
  push: (receivers: { email: string }[], title: string, extras?: FcmExtras) => void;
}

export interface Operation {
  name: string;
  answer: (arrival: Arrival) => unknown;
}

interface Declaration<Visitor, Path extends string, Query, Body> {
  query?: Query;
  body?: Body;
  /** Gives the JSON of the reply, undefined for an empty one, or a Response of its own. */
  answer: (
    call: Omit<Arrival, 'params'> &
      Visitor & { params: Params<Path>; query: Shaped<Query>; body: Shaped<Body> },
  ) => unknown;
}

const isRetryMark = (name: string) => /^_cr\d$/.test(name);

function givenQuery({ query }: JournalEntry) {
  const given = Object.entries(query).filter(([name]) => !isRetryMark(name));
  return given.length > 0 ? Object.fromEntries(given) : undefined;
}

/**
 * Declares operations by method and path, as in "GET /api/communication/v4/comment/:id". A part
 * such as ":id" is a number; ":key{.+}" is a text of that pattern. Whatever else a request brings
 * than `query` and `body` name is refused.
 */
function declare<Visitor>(visitor: (arrival: Arrival) => Visitor) {
  return function operation<
    Path extends `${'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'} /${string}`,
    Query extends Shape | undefined = undefined,
    Body extends Shape | undefined = undefined,
  >(name: Path, { query, body, answer }: Declaration<Visitor, Path, Query, Body>): Operation {
    const isText = (param: string) => name.includes(`:${param}{`);
    return {
      name,
      answer: (arrival) => {
        const { request } = arrival;
        const params = Object.entries(arrival.params).map(([param, value]) => [
          param,
          isText(param) ? value : Number(value),
        ]);
        return answer({
          ...arrival,
          ...visitor(arrival),
          // The names and types follow from the path, which the router has matched.
          params: Object.fromEntries(params) as Params<Path>,
          query: check(query as Query, givenQuery(request) ?? (query && {}), 'query'),
          body: check(body as Body, request.body, 'body'),
        });
      },
    };
  };
}

/** For pages and files that a browser opens by their address. */
export const page = declare(visitors.browser);
/** For the app, signed in or not. */
export const appOperation = declare(visitors.app);
/** For a signed-in account, before an institution is chosen. */
export const accountOperation = declare(visitors.account);
/** For a teacher at work in an institution: nearly everything. */
export const operation = declare(visitors.teacher);
