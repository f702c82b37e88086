/**
 * Calls the function some time after the last of several calls, with the arguments of that one. With a
 * longest wait, steady calls do not hold it back for ever.
 */
export function throttle<Values extends unknown[]>(
  call: (...values: Values) => void,
  wait = 500,
  longestWait = Infinity,
) {
  let start: number | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  return (...values: Values) => {
    const now = Date.now();
    start ??= now;
    clearTimeout(timer);
    if (now - start > longestWait) {
      start = now;
      call(...values);
    } else {
      timer = setTimeout(() => call(...values), wait);
    }
  };
}
