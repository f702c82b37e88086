import { openGallery } from '../../../e2e/fixtures.ts';
import { timePresses } from './frames.ts';
import { type Bench, openHome, type Row, slowDown } from './page.ts';

export async function measureTabs(bench: Bench): Promise<Row> {
  const page = await openHome(bench);
  const tabs = page.getByRole('tab');
  const presses = await timePresses(page, async () => {
    for (const index of [1, 4, 0, 1, 0]) {
      await tabs.nth(index).click();
      await page.waitForTimeout(400);
    }
  });
  await page.context().close();
  return ['press of a tab to next paint', `${Math.round(presses)} ms`, '100 ms'];
}

const copies = <T extends object>(record: T | undefined, count: number) =>
  record ? Array.from({ length: count }, (_, index) => ({ ...record, id: 100_000 + index })) : [];

async function measureTicks(
  bench: Bench,
  what: string,
  gallery: string,
  row: RegExp,
): Promise<Row> {
  const page = await openHome(bench);
  await openGallery(page, gallery);
  await page.getByRole('button', { name: row }).first().click();
  const boxes = page.getByRole('checkbox');
  await boxes.nth(5).waitFor();
  // Until the window has slid in.
  await page.waitForTimeout(1000);
  await slowDown(page);
  const places = await Promise.all([2, 3, 0, 4].map((index) => boxes.nth(index).boundingBox()));
  const states = () =>
    boxes.evaluateAll((all) => all.map((box) => box.getAttribute('aria-checked')).join(' '));
  const presses = await timePresses(page, async () => {
    for (const place of places) {
      const before = await states();
      // As long as a finger stays, and without the checks of a locator's own press.
      await page.mouse.click(195, (place?.y ?? 0) + 20, { delay: 80 });
      await page.waitForTimeout(600);
      if (before === (await states())) throw new Error(`A press among ${what} ticked nothing.`);
    }
  });
  await page.context().close();
  return [`tick among ${what}, processor ÷ 4`, `${Math.round(presses)} ms`, '100 ms'];
}

export async function measureSelectors(bench: Bench): Promise<Row[]> {
  const { data } = bench.server.nursery;
  data.teachers.push(...copies(data.teachers[3], 5000));
  data.kids.push(...copies(data.kids[0], 500));
  return [
    await measureTicks(bench, '5,000 staff', 'MultipleTeacherSelectors', /教職員を選択/),
    await measureTicks(bench, '500 kids', 'KidSelectors', /園児を選択/),
  ];
}
