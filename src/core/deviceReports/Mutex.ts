/** Lets asynchronous work run one piece at a time, in the order in which it asked. */
export class Mutex {
  /** Settles when the last holder so far has let go. */
  private queue: Promise<void> = Promise.resolve();

  lock(): Promise<() => void> {
    const previous = this.queue;
    return new Promise((resolveLock) => {
      this.queue = new Promise((unlock) => {
        void previous.then(() => resolveLock(unlock));
      });
    });
  }

  async dispatch<T>(operation: () => Promise<T>): Promise<T> {
    const unlock = await this.lock();
    try {
      return await operation();
    } finally {
      unlock();
    }
  }
}
