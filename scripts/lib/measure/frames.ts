import type { Page } from '@playwright/test';

/** Frames that the page draws in a second while something moves. */
export async function countFrames(page: Page, move: () => Promise<void>): Promise<number> {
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

/** Milliseconds from presses to the frames that show their effect: the slowest of them. */
export async function timePresses(page: Page, press: () => Promise<void>): Promise<number> {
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
