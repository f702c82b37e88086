import { type Browser, type Page, chromium } from '@playwright/test';
import { gzipSync } from 'node:zlib';
import { clockChange, signIn } from '../../../e2e/fixtures.ts';
import { moveClock } from '../../../service/clock.ts';
import type { startServer } from '../../../service/server.ts';

/** A browser, and the nursery that it shows. */
export interface Bench {
  browser: Browser;
  server: Awaited<ReturnType<typeof startServer>>;
}

/** What is measured, the result and its limit, as they are printed. */
export type Row = [what: string, value: string, limit: string];

export const openBrowser = (executablePath: string) => chromium.launch({ executablePath });

/** A page of its own, with an empty cache, on an ordinary working day. */
export async function openPage({ browser, server }: Bench): Promise<Page> {
  const viewport = { width: 390, height: 844 };
  const options = { viewport, hasTouch: true, locale: 'ja-JP', timezoneId: 'Asia/Tokyo' };
  const context = await browser.newContext({ ...options, baseURL: server.url });
  await context.addInitScript(moveClock, clockChange);
  const page = await context.newPage();
  return page;
}

/** Lets the page's processor be slower by the given factor. */
export async function slowDown(page: Page, rate = 4) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate });
  return devtools;
}

export const waitForHome = (page: Page) => page.getByRole('button', { name: '欠席連絡' }).waitFor();

/** Signed in on a new page. */
export async function openHome(bench: Bench) {
  // Home would announce them in a window above all that follows.
  bench.server.nursery.data.messages.length = 0;
  const page = await openPage(bench);
  await signIn(page, 'principal');
  await waitForHome(page);
  return page;
}

const measureScript = async (url: string) => {
  const response = await fetch(url);
  return gzipSync(await response.bytes()).length;
};

/** Adds up the scripts that a page loads, as gzip would send them. */
export function countScripts(page: Page) {
  const sizes: Promise<number>[] = [];
  page.on('response', (response) => {
    if (response.url().endsWith('.js')) sizes.push(measureScript(response.url()));
  });
  return async () => (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
}
