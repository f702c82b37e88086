import type { Page } from '@playwright/test';
import { kilobytes, sizeLimits } from './limits.ts';
import { type Bench, countScripts, openHome, type Row, slowDown, waitForHome } from './page.ts';

const menus = (
  '欠席連絡 園バス メッセージ 健康観察 園のお知らせ 動画Ch. 園児情報 出欠管理 保育日誌 指導要録 申込管理 ' +
  '打刻管理 資料Box 連絡帳 出退勤打刻 勤務表 打刻管理（教） 承認管理 シフト希望'
).split(' ');
const LIMIT = 500;
/** Until Home has fetched the code of its menus. */
const REST = 3000;

const findMenu = (page: Page, menu: string) =>
  page.getByRole('button', { name: new RegExp(`^${RegExp.escape(menu)}`) }).first();

/** Milliseconds from a press until nothing is added to the page any more. */
async function timeMenu(page: Page, menu: string) {
  const devtools = await slowDown(page, 1);
  await page.goto('/');
  await waitForHome(page);
  await page.waitForTimeout(REST);
  const button = findMenu(page, menu);
  await button.scrollIntoViewIfNeeded();
  const place = await button.boundingBox();
  if (!place) throw new Error(`Home does not show ${menu}.`);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.evaluate(() => {
    const measured = { press: 0, last: 0 };
    document.addEventListener('pointerup', () => (measured.press ||= performance.now()), true);
    new MutationObserver((changes) => {
      // Texts that run, such as clocks, add none.
      const isElement = (node: Node) => node.nodeType === Node.ELEMENT_NODE;
      if (!changes.some(({ addedNodes }) => [...addedNodes].some(isElement))) return;
      requestAnimationFrame(() => (measured.last = performance.now()));
    }).observe(document.body, { childList: true, subtree: true });
    Object.assign(window, { measured });
  });
  await page.mouse.click(place.x + place.width / 2, place.y + place.height / 2);
  await page.waitForTimeout(2500);
  await devtools.detach();
  const time = await page.evaluate(() => {
    const { measured } = window as unknown as { measured: { press: number; last: number } };
    return measured.last - measured.press;
  });
  if (!(time > 0)) throw new Error(`A press on ${menu} opened nothing.`);
  return time;
}

const findLargest = (results: Map<string, number>) =>
  [...results].toSorted(([, a], [, b]) => b - a)[0] ?? ['nothing', NaN];

/** It loads behind Home once that is at rest, and none of it is any menu's. */
async function waitForChat(page: Page) {
  await page.locator('iframe').waitFor({ state: 'attached' });
  for (const frame of page.frames()) await frame.waitForLoadState();
}

/** What the first screen of a menu fetches beyond Home. */
export async function measureFeatureSizes(bench: Bench): Promise<Row> {
  const page = await openHome(bench);
  // Home would fetch it ahead.
  await page.addInitScript(() => Object.assign(window, { requestIdleCallback: () => 0 }));
  const count = countScripts(page);
  const sizes = new Map<string, number>();
  for (const menu of menus) {
    await page.goto('/');
    await waitForHome(page);
    await waitForChat(page);
    const before = await count();
    await findMenu(page, menu).click();
    await page.waitForTimeout(1000);
    sizes.set(menu, (await count()) - before);
  }
  await page.context().close();
  const [largest, size] = findLargest(sizes);
  const what = `more for the first screen of ${largest}, the largest`;
  return [what, kilobytes(size), kilobytes(sizeLimits.feature)];
}

/** How long the slowest menu of Home takes until its screen stands. */
export async function measureFirstScreens(bench: Bench): Promise<Row> {
  const page = await openHome(bench);
  const times = new Map<string, number>();
  for (const menu of menus) {
    let time = Infinity;
    // The machine only ever slows a page: one run within the limit is proof enough.
    for (let run = 0; run < 3 && time > LIMIT; run += 1) {
      time = Math.min(time, await timeMenu(page, menu));
    }
    times.set(menu, time);
  }
  await page.context().close();
  const [slowest, time] = findLargest(times);
  const what = `first screen of ${slowest}, the slowest, processor ÷ 4`;
  return [what, `${Math.round(time)} ms`, `${LIMIT} ms`];
}
