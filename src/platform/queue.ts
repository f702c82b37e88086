/** Runs operations one after another in the order of the calls, also after one that failed. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(operation: () => Promise<Result>): Promise<Result> => {
    const result = last.then(operation, operation);
    last = result;
    return result;
  };
}
