import type { Page } from '@playwright/test';
// Measures the production build in a browser and prints the results beside their limits.
import { existsSync } from 'node:fs';
import { accounts } from '../service/accounts.ts';
import { startServer } from '../service/server.ts';
import { ensureBrowser } from './lib/browser.ts';
import { countFrames, repeat, timePresses } from './lib/measure/frames.ts';
import { sizeLimits } from './lib/measure/limits.ts';
import { countScripts, openBrowser, openPage } from './lib/measure/page.ts';
import { localSettings, offline } from './lib/settings.ts';
import { run } from './lib/steps.ts';

const appDir = 'dist/web';
const isKept = process.argv.includes('--keep') && existsSync(appDir);
if (!isKept) {
  const command = `expo export --platform web --output-dir ${appDir}`;
  const { ok } = await run({ name: 'web bundle', command, env: { ...offline, ...localSettings } });
  if (!ok) process.exit(1);
}

const server = await startServer({ appDir, print: () => undefined });
const browser = await openBrowser(ensureBrowser());
const rows: [what: string, value: string, limit: string][] = [];
const kilobytes = (bytes: number) => `${Math.round(bytes / 1000)} kB`;
const seconds = (milliseconds: number) => `${(milliseconds / 1000).toFixed(1)} s`;

const skipIntroduction = async (page: Page) => {
  await page.getByRole('button', { name: 'つぎへ' }).click();
  await page.getByRole('button', { name: 'はじめる' }).click();
  await page.getByTestId('loginEmail').waitFor();
};

async function signIn(page: Page) {
  await page.goto('/');
  await skipIntroduction(page);
  await page.getByTestId('loginEmail').fill(accounts[0]?.email ?? '');
  await page.getByTestId('loginPassword').fill(accounts[0]?.password ?? '');
  await page.getByRole('button', { name: 'ログイン', exact: true }).click();
  await page.getByRole('button', { name: '欠席連絡' }).waitFor();
  // The day's reminder of unread messages would lie above what follows.
  await page.getByRole('alertdialog').waitFor();
  await page.reload();
  await page.getByRole('button', { name: '欠席連絡' }).waitFor();
}

async function measureSizes() {
  const page = await openPage(browser, server.url);
  const count = countScripts(page);
  await page.goto('/');
  await skipIntroduction(page);
  const signInSize = await count();
  rows.push([
    'JavaScript until the sign-in screen',
    kilobytes(signInSize),
    kilobytes(sizeLimits.signIn),
  ]);
  await page.getByTestId('loginEmail').fill(accounts[0]?.email ?? '');
  await page.getByTestId('loginPassword').fill(accounts[0]?.password ?? '');
  await page.getByRole('button', { name: 'ログイン', exact: true }).click();
  await page.getByRole('button', { name: '欠席連絡' }).waitFor();
  rows.push(['JavaScript until Home', kilobytes(await count()), kilobytes(sizeLimits.home)]);
  await page.context().close();
}

async function measureStart(slowdown: number, limit: string) {
  const page = await openPage(browser, server.url, slowdown);
  await page.goto('/');
  await skipIntroduction(page);
  // The second start is the everyday one: no introduction, but nothing from the browser's cache.
  await page
    .context()
    .newCDPSession(page)
    .then((tools) => tools.send('Network.clearBrowserCache'));
  const start = Date.now();
  await page.goto('/');
  await page.getByTestId('loginEmail').waitFor();
  rows.push([
    `sign-in screen readable, processor ÷ ${slowdown}`,
    seconds(Date.now() - start),
    limit,
  ]);
  await page.context().close();
}

async function openGallery(page: Page, tab: string, name: string) {
  await page.getByRole('tab', { name: /マイページ/ }).click();
  await page.getByText('Demo', { exact: true }).click();
  await page.getByRole(tab === 'More' ? 'button' : 'tab', { name: tab }).click();
  await page.getByText(name, { exact: true }).click();
}

async function scroll(page: Page, isBack: boolean) {
  for (let turn = 0; turn < 60; turn += 1) {
    await page.mouse.wheel(0, isBack ? -400 : 400);
    await page.waitForTimeout(30);
  }
}

async function measureList() {
  const page = await openPage(browser, server.url);
  await signIn(page);
  await openGallery(page, 'More', 'LongList');
  await page.getByText('園児 1', { exact: true }).waitFor();
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.mouse.move(195, 500);
  const frames = await countFrames(page, (isBack) => scroll(page, isBack));
  const elements = await page
    .getByText(/^園児 \d+$/)
    .first()
    .evaluate((row) => {
      let list: Element | null = row;
      while (list && list.scrollHeight <= list.clientHeight + 1000) list = list.parentElement;
      return list?.querySelectorAll('*').length;
    });
  rows.push(['1,000 rows, processor ÷ 4', `${Math.round(frames)} frames/s`, '58 frames/s']);
  rows.push(['elements of that list', String(elements), '400']);
  await page.context().close();
}

async function measureCalendar() {
  const page = await openPage(browser, server.url);
  await signIn(page);
  await openGallery(page, 'Components', 'Calendars');
  const month = await page.getByTestId('Calendar__pages').nth(1).boundingBox();
  const y = (month?.y ?? 0) + 100;
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await devtools.send('Emulation.setTouchEmulationEnabled', { enabled: true });
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: x === undefined ? [] : [{ x, y }],
    });
  const frames = await countFrames(page, async (isBack) => {
    const place = (distance: number) => (isBack ? 70 + distance : 320 - distance);
    for (let turn = 0; turn < 12; turn += 1) {
      await touch('touchStart', place(0));
      for (let distance = 30; distance < 240; distance += 30) {
        await touch('touchMove', place(distance));
        await page.waitForTimeout(14);
      }
      await touch('touchEnd');
      await page.waitForTimeout(350);
    }
  });
  rows.push([
    'a year of the calendar, processor ÷ 4',
    `${Math.round(frames)} frames/s`,
    '58 frames/s',
  ]);
  await page.context().close();
}

async function measurePresses() {
  const page = await openPage(browser, server.url);
  await signIn(page);
  const tabs = page.getByRole('tab');
  const presses = await timePresses(page, async () => {
    for (const index of [1, 4, 0, 1, 0]) {
      await tabs.nth(index).click();
      await page.waitForTimeout(400);
    }
  });
  rows.push(['press of a tab to next paint', `${Math.round(presses)} ms`, '200 ms']);
  await page.context().close();
}

const copies = <T extends object>(record: T | undefined, count: number) =>
  record ? Array.from({ length: count }, (_, index) => ({ ...record, id: 100_000 + index })) : [];

async function measureTicks(what: string, gallery: string, row: RegExp) {
  const page = await openPage(browser, server.url);
  await signIn(page);
  await openGallery(page, 'Components', gallery);
  await page.getByRole('button', { name: row }).first().click();
  const boxes = page.getByRole('checkbox');
  await boxes.nth(5).waitFor();
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const places = await Promise.all([2, 3, 0, 4].map((index) => boxes.nth(index).boundingBox()));
  const presses = await timePresses(page, async () => {
    for (const place of places) {
      // As long as a finger stays, and without the checks of a locator's own press.
      await page.mouse.click(195, (place?.y ?? 0) + 20, { delay: 80 });
      await page.waitForTimeout(600);
    }
  });
  rows.push([`tick among ${what}, processor ÷ 4`, `${Math.round(presses)} ms`, '100 ms']);
  await page.context().close();
}

async function measureLargeNursery() {
  server.nursery.reset('large');
  const page = await openPage(browser, server.url);
  await signIn(page);
  // What the device keeps of the calendar and the files is read again at each start.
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
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const times = await repeat(async () => {
    // Until the device has written what has just arrived.
    await page.waitForTimeout(3000);
    const start = Date.now();
    await page.goto('/');
    await page.getByRole('button', { name: '欠席連絡' }).waitFor();
    return Date.now() - start;
  });
  const what = '600 children: Home after a restart, processor ÷ 4';
  rows.push([what, seconds(Math.min(...times)), '2.0 s']);
  await page.context().close();
}

await measureSizes();
await measureStart(1, '0.8 s');
await measureStart(4, '2.5 s');
await measureList();
await measureCalendar();
await measurePresses();

const { data } = server.nursery;
data.teachers.push(...copies(data.teachers[3], 5000));
data.kids.push(...copies(data.kids[0], 500));
await measureTicks('5,000 items of a tree', 'MultipleTeacherSelectors', /教職員を選択/);
await measureTicks('500 kids', 'KidSelectors', /園児を選択/);
await measureLargeNursery();
await browser.close();
await server.close();

const width = Math.max(...rows.map(([what]) => what.length));
console.log(`\n${'what'.padEnd(width)}  measured      limit`);
for (const [what, value, limit] of rows) {
  console.log(`${what.padEnd(width)}  ${value.padEnd(12)}  ${limit}`);
}
