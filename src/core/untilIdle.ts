/** Lets what is moving on the screen come to its end first, but waits no longer than the given time. */
export const untilIdle = (timeout: number) =>
  new Promise<void>((resolve) => {
    if (typeof requestIdleCallback === 'undefined') resolve();
    else requestIdleCallback(() => resolve(), { timeout });
  });
