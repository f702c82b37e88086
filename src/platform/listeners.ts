/** The listeners of one event. */
export function createListeners<Values extends unknown[] = []>() {
  let listeners: ((...values: Values) => void)[] = [];
  return {
    add(listener: (...values: Values) => void): () => void {
      // The same function may listen twice, each time until its own end.
      const own = (...values: Values) => listener(...values);
      listeners = [...listeners, own];
      return () => {
        listeners = listeners.filter((other) => other !== own);
      };
    },
    isEmpty: () => listeners.length === 0,
    tell(...values: Values) {
      for (const listener of listeners) listener(...values);
    },
  };
}

/** A value that others follow. */
export function createWatched<Value>(initial: Value) {
  const changes = createListeners<[Value]>();
  let value = initial;
  return {
    get: () => value,
    set(next: Value) {
      if (Object.is(next, value)) return;
      value = next;
      changes.tell(next);
    },
    subscribe: changes.add,
  };
}
