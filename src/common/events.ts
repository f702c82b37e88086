type Listener = (...args: unknown[]) => unknown;

export class EventEmitterLite {
  liseners: Record<string, Set<Listener>> = Object.create(null);

  on(event: string, listener: Listener): void {
    (this.liseners[event] ??= new Set()).add(listener);
  }

  /** Starts every listener and waits for none; one that fails disturbs neither the others nor the caller. */
  emit(event: string, ...args: unknown[]): void {
    const listeners = [...(this.liseners[event] ?? [])];
    void Promise.allSettled(listeners.map(async (listener) => listener(...args)));
  }

  remove(event: string): void {
    delete this.liseners[event];
  }

  clearAll(): void {
    this.liseners = Object.create(null);
  }

  _has(event: string): boolean {
    return event in this.liseners;
  }
}
