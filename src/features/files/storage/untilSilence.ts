/** A storage that has taken nothing more for so long will not answer either. */
const PATIENCE = 30_000;

const running = new Set<AbortController>();
let timer: ReturnType<typeof setTimeout> | undefined;

/** Devices open few connections to one host, so a file may wait for as long as others get on. */
function waitAnew() {
  clearTimeout(timer);
  if (running.size === 0) return;
  timer = setTimeout(() => running.forEach((transfer) => transfer.abort()), PATIENCE);
}

/**
 * Runs a transfer, which calls `onSign` whenever it gets on. Its signal is raised with that of the caller,
 * and when no transfer gets on any more.
 */
export async function untilSilence<Result>(
  send: (signal: AbortSignal, onSign: () => void) => Promise<Result>,
  signal?: AbortSignal,
): Promise<Result> {
  const transfer = new AbortController();
  const stop = () => transfer.abort();
  if (signal?.aborted) stop();
  signal?.addEventListener('abort', stop);
  running.add(transfer);
  waitAnew();
  try {
    return await send(transfer.signal, waitAnew);
  } finally {
    signal?.removeEventListener('abort', stop);
    running.delete(transfer);
    waitAnew();
  }
}
