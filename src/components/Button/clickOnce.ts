/** Drops the repeated taps of an impatient user: after an accepted call the next `ms` are deaf. */
export function clickOnce<Args extends unknown[]>(fn: (...args: Args) => void, ms = 500) {
  let locked = false;
  return (...args: Args) => {
    if (locked) return;
    locked = true;
    try {
      fn(...args);
    } finally {
      setTimeout(() => {
        locked = false;
      }, ms);
    }
  };
}
