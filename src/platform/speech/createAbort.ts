interface Recognizer {
  abort(): void;
  addListener(event: 'end', listener: () => void): { remove(): void };
}

/** Milliseconds. */
const PATIENCE = 500;

/**
 * Ends a recogniser for good. It reports its end a little later, and whoever began to listen by then would
 * take that for the end of the new sentence. Calls that come meanwhile wait for the same end.
 */
export function createAbort(recognizer: Recognizer): () => Promise<void> {
  let ending: Promise<void> | undefined;

  const abort = () =>
    new Promise<void>((resolve) => {
      const finish = () => {
        clearTimeout(timer);
        subscription.remove();
        ending = undefined;
        resolve();
      };
      const timer = setTimeout(finish, PATIENCE);
      const subscription = recognizer.addListener('end', finish);
      recognizer.abort();
    });

  return () => (ending ??= abort());
}
