interface Waiting {
  due: number;
  run: () => void;
}

const waiting = new Set<Waiting>();

/**
 * Runs something later, also in the background, where Android stops the script's own timers: each
 * position that arrives there makes up for them. Returns the way to cancel it.
 */
export function startTimer(run: () => void, wait: number): () => void {
  const entry = { due: Date.now() + wait, run: finish };
  const timer = setTimeout(finish, wait);
  function cancel() {
    clearTimeout(timer);
    waiting.delete(entry);
  }
  function finish() {
    cancel();
    run();
  }
  waiting.add(entry);
  return cancel;
}

export function runDueTimers() {
  const now = Date.now();
  for (const { due, run } of waiting) if (due <= now) run();
}
