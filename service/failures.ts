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

interface ActiveFailure {
  /** Ends the failure; requests that it holds go on. */
  lift(): void;
}

interface Entry extends ActiveFailure {
  id: number;
  operation: string;
  failure: Failure;
  left: number;
  /** What lets the held requests go on. */
  held: Set<() => void>;
}

/** What a cut connection looks like to a caller in the same process. */
export class ConnectionCut extends TypeError {
  constructor() {
    super('fetch failed');
  }
}

/** Waits until the callback is called, or until the caller has given up. */
async function wait(signal: AbortSignal, start: (go: () => void) => () => void) {
  const { promise, resolve, reject } = Promise.withResolvers<void>();
  const giveUp = () => reject(new ConnectionCut());
  const stop = start(resolve);
  signal.addEventListener('abort', giveUp);
  if (signal.aborted) giveUp();
  try {
    await promise;
  } finally {
    stop();
    signal.removeEventListener('abort', giveUp);
  }
}

function answerOf({ status = 200, body }: Failure) {
  if (typeof body === 'string') {
    return new Response(body, { status, headers: { 'content-type': 'text/html' } });
  }
  return body === undefined ? new Response(null, { status }) : Response.json(body, { status });
}

/** `nameOf` turns a short operation name into the whole one and refuses a name that fits none. */
export function createFailures(nameOf: (operation: string) => string) {
  let lastId = 0;
  let round = 0;
  let entries: Entry[] = [];

  function add(operation: string, failure: Failure, left: number) {
    const id = ++lastId;
    const held = new Set<() => void>();
    const lift = () => {
      entries = entries.filter((entry) => entry.id !== id);
      for (const go of held) go();
    };
    const name = operation === '*' ? '*' : nameOf(operation);
    entries.push({ id, operation: name, failure, left, held, lift });
    return { id, lift };
  }

  return {
    /** Befalls the next request of the operation, or the next few. "*" stands for every operation. */
    next: (operation: string, failure: Failure, times = 1) => add(operation, failure, times),
    /** Befalls every request of the operation until it is lifted. */
    every: (operation: string, failure: Failure) => add(operation, failure, Infinity),
    lift: (id: number) => entries.find((entry) => entry.id === id)?.lift(),
    liftAll: () => entries.forEach((entry) => entry.lift()),
    /** Ends every failure; requests that still wait are never answered, so that they disturb nobody. */
    forget() {
      round += 1;
      entries = [];
    },

    /** Does the work, unless a failure is due for the operation. */
    async around(operation: string, signal: AbortSignal, work: () => Promise<Response>) {
      const due = entries.find(
        (entry) => entry.left > 0 && (entry.operation === '*' || entry.operation === operation),
      );
      if (!due) return work();
      due.left -= 1;
      const { failure, held } = due;
      const { hold, delay, cut, status, body, done } = failure;
      const ownRound = round;
      const result = done ? await work() : undefined;
      if (hold) {
        await wait(signal, (go) => {
          held.add(go);
          return () => held.delete(go);
        });
      }
      if (delay) {
        await wait(signal, (go) => {
          const timer = setTimeout(go, delay);
          return () => clearTimeout(timer);
        });
      }
      if (ownRound !== round) return new Promise<never>(() => {});
      if (cut) throw new ConnectionCut();
      if (status !== undefined || body !== undefined) return answerOf(failure);
      return result ?? work();
    },
  };
}
