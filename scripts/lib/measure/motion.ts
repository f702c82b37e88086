import type { Page } from '@playwright/test';
import { openGallery } from '../../../e2e/fixtures.ts';
import { countFrames } from './frames.ts';
import { type Bench, openHome, type Row, slowDown } from './page.ts';

async function scroll(page: Page, isBack: boolean) {
  for (let turn = 0; turn < 60; turn += 1) {
    await page.mouse.wheel(0, isBack ? -400 : 400);
    await page.waitForTimeout(30);
  }
}

export async function measureList(bench: Bench): Promise<Row[]> {
  const page = await openHome(bench);
  await openGallery(page, 'LongList', 'More');
  await page.getByText('園児 1', { exact: true }).waitFor();
  await slowDown(page);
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
  await page.context().close();
  return [
    ['1,000 rows, processor ÷ 4', `${Math.round(frames)} frames/s`, '58 frames/s'],
    ['elements of that list', String(elements), '400'],
  ];
}

export async function measureCalendar(bench: Bench): Promise<Row> {
  const page = await openHome(bench);
  await openGallery(page, 'Calendars');
  const month = await page.getByTestId('Calendar__pages').nth(1).boundingBox();
  const y = (month?.y ?? 0) + 100;
  const devtools = await slowDown(page);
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
  await page.context().close();
  const what = 'a year of the calendar, processor ÷ 4';
  return [what, `${Math.round(frames)} frames/s`, '58 frames/s'];
}
