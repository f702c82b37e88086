let unmount: () => Promise<void> = async () => {};

/** For what draws screens, which must not go on when nobody waits for them any more. */
export function unmountWith(cleanup: () => Promise<void>) {
  unmount = cleanup;
}

afterEach(async () => {
  // A test that fails halfway must not stop the clock of the next ones.
  jest.useRealTimers();
  await unmount();
});
