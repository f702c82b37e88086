// A test that fails halfway must not stop the clock of the next ones.
afterEach(() => {
  jest.useRealTimers();
});
