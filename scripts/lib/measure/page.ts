import { type Browser, type Page, chromium } from '@playwright/test';
import { gzipSync } from 'node:zlib';
import { accounts } from '../../../service/accounts.ts';
import { moveClock, testStart } from '../../../service/clock.ts';
import type { startServer } from '../../../service/server.ts';

/** A browser, and the nursery that it shows. */
export interface Bench {
  browser: Browser;
  server: Awaited<ReturnType<typeof startServer>>;
}

/** What is measured, the result and its limit, as they are printed. */
export type Row = [what: string, value: string, limit: string];

/** An ordinary working day, whenever this runs. */
export const clockChange = testStart - Date.now();

export const openBrowser = (executablePath: string) => chromium.launch({ executablePath });

/** A page of its own, with an empty cache, on a processor that is slower by the given factor. */
export async function openPage({ browser, server }: Bench, slowdown = 1): Promise<Page> {
  const viewport = { width: 390, height: 844 };
  const options = { viewport, hasTouch: true, locale: 'ja-JP', timezoneId: 'Asia/Tokyo' };
  const context = await browser.newContext({ ...options, baseURL: server.url });
  await context.addInitScript(moveClock, clockChange);
  const page = await context.newPage();
  if (slowdown > 1) await slowDown(page, slowdown);
  return page;
}

/** Lets the page's processor be slower by the given factor. */
export async function slowDown(page: Page, rate = 4) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate });
  return devtools;
}

export async function skipIntroduction(page: Page) {
  await page.goto('/');
  await page.getByRole('button', { name: 'つぎへ' }).click();
  await page.getByRole('button', { name: 'はじめる' }).click();
  await page.getByTestId('loginEmail').waitFor();
}

export const waitForHome = (page: Page) => page.getByRole('button', { name: '欠席連絡' }).waitFor();

export async function signIn(page: Page) {
  await page.getByTestId('loginEmail').fill(accounts[0]?.email ?? '');
  await page.getByTestId('loginPassword').fill(accounts[0]?.password ?? '');
  await page.getByRole('button', { name: 'ログイン', exact: true }).click();
  await waitForHome(page);
}

/** Signed in on a new page. */
export async function openHome(bench: Bench) {
  // Home would announce them in a window above all that follows.
  bench.server.nursery.data.messages.length = 0;
  const page = await openPage(bench);
  await skipIntroduction(page);
  await signIn(page);
  return page;
}

export async function openGallery(page: Page, tab: string, name: string) {
  await page.getByRole('tab', { name: /マイページ/ }).click();
  await page.getByText('Demo', { exact: true }).click();
  await page.getByRole(tab === 'More' ? 'button' : 'tab', { name: tab }).click();
  await page.getByText(name, { exact: true }).click();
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
