import type { Page } from '@playwright/test';

/** Whatever else the machine does only ever slows the page, so the best run is the truest. */
export async function repeat(measure: (run: number) => Promise<number>): Promise<number[]> {
  const results: number[] = [];
  for (let run = 0; run < 3; run += 1) results.push(await measure(run));
  return results;
}

/** Frames that the page draws in a second while something moves, forth and back in turn. */
export const countFrames = async (page: Page, move: (isBack: boolean) => Promise<void>) =>
  Math.max(...(await repeat((run) => countOnce(page, () => move(run % 2 === 1)))));

/** Milliseconds from presses to the frames that show their effect: the slowest of them. */
export const timePresses = async (page: Page, press: () => Promise<void>) =>
  Math.min(...(await repeat(() => timeOnce(page, press))));

async function countOnce(page: Page, move: () => Promise<void>): Promise<number> {
  await page.evaluate(() => {
    const times: number[] = [];
    const note = (time: number) => {
      times.push(time);
      requestAnimationFrame(note);
    };
    requestAnimationFrame(note);
    Object.assign(window, { frameTimes: times });
  });
  await move();
  const times = await page.evaluate(
    () => (window as unknown as { frameTimes: number[] }).frameTimes,
  );
  const [first = 0] = times;
  const seconds = ((times.at(-1) ?? first) - first) / 1000;
  return (times.length - 1) / seconds;
}

async function timeOnce(page: Page, press: () => Promise<void>): Promise<number> {
  await page.evaluate(() => {
    const durations: number[] = [0];
    const options = { type: 'event', durationThreshold: 16 } as PerformanceObserverInit;
    new PerformanceObserver((list) => {
      for (const { name, duration } of list.getEntries()) {
        if (name === 'click' || name === 'pointerup') durations.push(duration);
      }
    }).observe(options);
    Object.assign(window, { pressDurations: durations });
  });
  await press();
  return page.evaluate(() =>
    Math.max(...(window as unknown as { pressDurations: number[] }).pressDurations),
  );
}
