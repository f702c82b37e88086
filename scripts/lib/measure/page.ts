import { type Browser, type Page, chromium } from '@playwright/test';
import { gzipSync } from 'node:zlib';

export const openBrowser = (executablePath: string) => chromium.launch({ executablePath });

/** A page of its own, with an empty cache, on a processor that is slower by the given factor. */
export async function openPage(browser: Browser, url: string, slowdown = 1): Promise<Page> {
  const viewport = { width: 390, height: 844 };
  const context = await browser.newContext({ viewport, locale: 'ja-JP', baseURL: url });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return page;
}

/** Adds up the scripts that a page loads, as gzip would send them. */
export function countScripts(page: Page) {
  const sizes: Promise<number>[] = [];
  page.on('response', (response) => {
    if (!response.url().endsWith('.js')) return;
    sizes.push(response.body().then((body) => gzipSync(body).length));
  });
  return async () => (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
}
