/** Something that goes wrong on purpose. Members combine: a delay, then a status, for example. */
export interface Failure {
  /** The request waits until the failure is lifted. */
  hold?: boolean;
  /** Milliseconds until the answer. */
  delay?: number;
  /** The connection ends without an answer. */
  cut?: boolean;
  /** The answer in place of the real one: a record goes out as JSON, a text as it stands. */
  status?: number;
  body?: unknown;
  /** The nursery does its work first, and only the answer suffers; otherwise nothing is done. */
  done?: boolean;
}

export interface ActiveFailure {
  /** Ends the failure; requests that it holds go on. */
  lift(): void;
}

interface Entry extends ActiveFailure {
  id: number;
  operation: string;
  failure: Failure;
  left: number;
  lifted: Promise<void>;
}

/** What a cut connection looks like to a caller in the same process. */
export class ConnectionCut extends TypeError {
  constructor() {
    super('fetch failed');
  }
}

function pause(milliseconds: number, signal: AbortSignal) {
  return new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, milliseconds);
    signal.addEventListener('abort', () => (clearTimeout(timer), resolve()), { once: true });
  });
}

const aborted = (signal: AbortSignal) =>
  new Promise<void>((resolve) => signal.addEventListener('abort', () => resolve(), { once: true }));

function answerOf({ status = 200, body }: Failure) {
  if (typeof body === 'string') {
    return new Response(body, { status, headers: { 'content-type': 'text/html' } });
  }
  return body === undefined ? new Response(null, { status }) : Response.json(body, { status });
}

/** `nameOf` turns a short operation name into the whole one and refuses a name that fits none. */
export function createFailures(nameOf: (operation: string) => string) {
  let lastId = 0;
  let entries: Entry[] = [];

  function add(operation: string, failure: Failure, left: number) {
    const { promise, resolve } = Promise.withResolvers<void>();
    const id = ++lastId;
    const lift = () => {
      entries = entries.filter((entry) => entry.id !== id);
      resolve();
    };
    const name = operation === '*' ? '*' : nameOf(operation);
    entries.push({ id, operation: name, failure, left, lifted: promise, lift });
    return { id, lift };
  }

  return {
    /** Befalls the next request of the operation, or the next few. "*" stands for every operation. */
    next: (operation: string, failure: Failure, times = 1) => add(operation, failure, times),
    /** Befalls every request of the operation until it is lifted. */
    every: (operation: string, failure: Failure) => add(operation, failure, Infinity),
    lift: (id: number) => entries.find((entry) => entry.id === id)?.lift(),
    liftAll: () => entries.forEach((entry) => entry.lift()),

    /** Does the work, unless a failure is due for the operation. */
    async around(operation: string, signal: AbortSignal, work: () => Promise<Response>) {
      const due = entries.find(
        (entry) => entry.left > 0 && (entry.operation === '*' || entry.operation === operation),
      );
      if (!due) return work();
      due.left -= 1;
      const { failure } = due;
      const result = failure.done ? await work() : undefined;
      if (failure.hold) await Promise.race([due.lifted, aborted(signal)]);
      if (failure.delay) await pause(failure.delay, signal);
      if (failure.cut || signal.aborted) throw new ConnectionCut();
      if (failure.status !== undefined || failure.body !== undefined) return answerOf(failure);
      return result ?? work();
    },
  };
}
