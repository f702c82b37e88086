/** When tests begin: an ordinary Wednesday, so that they never depend on the day on which they run. */
export const testStart = Date.parse('2026-06-10T08:30:00+09:00');

/**
 * Sets the clock ahead, or back, by so many milliseconds; it goes on running. Pages get the function
 * as text, so it uses nothing from outside.
 */
export function moveClock(milliseconds: number) {
  const { now } = Date;
  Date.now = () => now() + milliseconds;
  globalThis.Date = new Proxy(Date, {
    construct: (target, values: unknown[], newTarget) =>
      Reflect.construct(target, values.length > 0 ? values : [target.now()], newTarget),
    apply: (target) => new target(target.now()).toString(),
  });
}
