export function isNil(value: unknown): value is null | undefined {
  return value === null || value === undefined;
}

export function isFunction(value: unknown): value is (...args: never[]) => unknown {
  return typeof value === 'function';
}

/** Only knows native asynchronous functions: those that the build rewrites for phones are ordinary ones. */
export function isAsyncFunction(value: unknown): value is (...args: never[]) => Promise<unknown> {
  return isFunction(value) && Object.prototype.toString.call(value) === '[object AsyncFunction]';
}
