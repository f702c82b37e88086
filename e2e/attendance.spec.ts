import { expect, signIn, test } from './fixtures';

test('the attendance of a class is corrected while a colleague changes another child', async ({
  page,
  nursery,
}) => {
  nursery.data.leaves = [];
  const [own, other] = nursery.data.kids
    .filter(({ classId, withdrawDate }) => classId === 4013 && !withdrawDate)
    .map(({ id, name }) => ({
      id,
      row: page.getByText(name, { exact: true }).last().locator('..'),
    }));
  if (!own || !other) throw new Error('The class is empty.');
  await signIn(page, 'principal');
  await page.getByText('出欠管理').click();
  await page.getByRole('button', { name: /ぱんだ組.*出席/ }).click();
  await expect(own.row).toContainText('出席');

  const startEdit = async () => {
    await page.getByRole('button', { name: 'メニューを開く' }).click();
    await page.getByRole('menuitem', { name: '編集' }).click();
  };
  const choose = async (state: string) => {
    await own.row.getByRole('button').click();
    await page.getByRole('radio', { name: state, exact: true }).click();
    await page.getByRole('button', { name: 'OK' }).click();
    await expect(page.getByRole('dialog')).toBeHidden();
  };
  await startEdit();
  await nursery.colleague('teacher')('POST /api/teaching/v4/attendance', {
    deleteList: [],
    upsertList: [{ kidId: other.id, day: '2026-06-10', attendState: 9 }],
    updateFromFunc: 'attendance',
  });
  await choose('遅刻');
  await page.getByRole('button', { name: '保存' }).click();
  await expect(other.row).toContainText('忌引');
  await expect(own.row).toContainText('遅刻');

  await startEdit();
  await choose('病欠');
  await page.goBack();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(own.row).toContainText('遅刻');
  await page.goBack();
  await expect(page.getByRole('button', { name: /ぱんだ組.*遅刻.*忌引/ })).toBeVisible();
  expect(nursery.requests('POST attendance/byday').at(-1)?.body).toMatchObject({
    classIds: [4013],
  });
});
