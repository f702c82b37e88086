import { expect, signIn, test } from './fixtures';

test('names of 300 letters leave room for the next cards, on a tablet beside each other', async ({
  page,
  nursery: { data },
}) => {
  const lengthen = (record: { name: string }) => (record.name = record.name.padEnd(300, '長'));
  data.kids.forEach(lengthen);
  data.classes.forEach(lengthen);
  data.staffShiftPatterns.forEach(lengthen);
  data.institutions.forEach(({ worksSetting }) => worksSetting.leaveTypes.forEach(lengthen));
  const names = page.getByText(/長{9}/).filter({ visible: true });
  const dates = page.getByText(/^2026\/06\/..\(.\)$/).filter({ visible: true });

  await signIn(page, 'principal');
  for (const [menu, tab] of [
    ['指導要録'],
    ['打刻管理', '打刻実績'],
    ['承認管理', '承認済'],
    ['勤務表', 'リスト'],
  ]) {
    await page.getByRole('button', { name: menu }).first().click();
    if (tab) await page.getByRole('tab', { name: tab }).click();
    await names.first().waitFor();
    const heights = await names.evaluateAll((all) =>
      all.map((name) => name.getBoundingClientRect().height),
    );
    expect(Math.max(...heights), menu).toBeLessThan(60);
    if (menu !== '勤務表') await page.getByRole('button', { name: '戻る' }).click();
  }
  await page.setViewportSize({ width: 1024, height: 768 });
  const tops = () =>
    Promise.all([0, 1].map(async (index) => (await dates.nth(index).boundingBox())?.y));
  await expect.poll(async () => new Set(await tops()).size).toBe(1);
});
