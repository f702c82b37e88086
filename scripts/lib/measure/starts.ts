import type { Page } from '@playwright/test';
import { openApp, signIn } from '../../../e2e/fixtures.ts';
import { repeat } from './frames.ts';
import { kilobytes, sizeLimits } from './limits.ts';
import {
  type Bench,
  countScripts,
  openHome,
  openPage,
  type Row,
  slowDown,
  waitForHome,
} from './page.ts';

const waitForSignIn = (page: Page) => page.getByTestId('loginEmail').waitFor();
const seconds = (milliseconds: number) => `${(milliseconds / 1000).toFixed(1)} s`;

export async function measureSizes(bench: Bench): Promise<Row[]> {
  const page = await openPage(bench);
  const count = countScripts(page);
  await openApp(page);
  await waitForSignIn(page);
  const signInSize = await count();
  await signIn(page, 'principal');
  await waitForHome(page);
  const homeSize = await count();
  await page.context().close();
  return [
    ['JavaScript until the sign-in screen', kilobytes(signInSize), kilobytes(sizeLimits.signIn)],
    ['JavaScript until Home', kilobytes(homeSize), kilobytes(sizeLimits.home)],
  ];
}

export async function measureStart(bench: Bench, slowdown: number, limit: string): Promise<Row> {
  const page = await openPage(bench);
  await openApp(page);
  await waitForSignIn(page);
  const devtools = await slowDown(page, slowdown);
  const times = await repeat(async () => {
    // The everyday start: no introduction, but nothing from the browser's cache.
    await devtools.send('Network.clearBrowserCache');
    const start = Date.now();
    await page.goto('/');
    await waitForSignIn(page);
    return Date.now() - start;
  });
  await page.context().close();
  return [`sign-in screen readable, processor ÷ ${slowdown}`, seconds(Math.min(...times)), limit];
}

/** With all that the device keeps of a large nursery, which is read again at each start. */
export async function measureRestart(bench: Bench): Promise<Row> {
  bench.server.nursery.reset('large');
  const page = await openHome(bench);
  await page.goto('/');
  await page.getByRole('button', { name: '資料Box' }).click();
  await page.getByText('写真の記録').click();
  await page.getByText('第20週').click();
  await page.getByText('写真20-1.jpg').waitFor();
  await page.goto('/');
  await page.getByRole('tab', { name: 'カレンダー' }).click();
  await page
    .getByRole('button', { name: /お誕生会/ })
    .first()
    .waitFor();
  await slowDown(page);
  const times = await repeat(async () => {
    // Until the device has written what has just arrived.
    await page.waitForTimeout(3000);
    const start = Date.now();
    await page.goto('/');
    await waitForHome(page);
    return Date.now() - start;
  });
  await page.context().close();
  const what = '600 children: Home after a restart, processor ÷ 4';
  return [what, seconds(Math.min(...times)), '2.0 s'];
}
