import { expect, signIn, test } from './fixtures';

test('a class diary keeps what was typed through slow and failed saves and the change of a colleague', async ({
  page,
  nursery,
}) => {
  const [record] = nursery.data.classRecords.filter(({ classId }) => classId === 4013);
  if (!record) throw new Error('The class has no record.');
  Object.assign(record, { confirmId: null, confirmName: null, confirmDate: null });
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const field = (name: string) => page.getByRole('textbox', { name });

  await signIn(page, 'principal');
  await page.getByText('保育日誌').click();
  await button(/^クラス/).click();
  await page.getByRole('radio', { name: 'ぱんだ組' }).click();
  await button('2026年05月').click();
  await expect(page.getByText('2026年05月')).toBeVisible();
  // A Sunday, which has no record yet.
  await button('新規の保育日誌').last().click();
  await field('今日の活動').fill('運動会の振替で親子遠足に出かけた。');
  await page.goBack();
  await button('キャンセル').click();
  const slow = nursery.failures.next('POST classrecords/zt', { hold: true });
  await button('保存').click();
  await expect.poll(() => nursery.requests('POST classrecords/zt')).toHaveLength(1);
  await page.goBack();
  await expect(field('今日の活動')).toHaveValue('運動会の振替で親子遠足に出かけた。');
  slow.lift();
  await expect(page.getByText('2026年06月')).toBeVisible();
  await expect(button('新規の保育日誌').last()).toBeEnabled();

  await button(/^2026\/06\/09/).click();
  await button(/ぱんだ組.*出席/).click();
  await button('メニューを開く').click();
  await page.getByRole('menuitem', { name: '編集' }).click();
  await field('今日の活動').fill('色水遊びをした。');
  await nursery.colleague('teacher')(`POST /api/teaching/v4/classrecords/zt/${record.id}`, {
    confirmId: 2002,
    confirmName: '高橋 園長',
    confirmDate: '2026-06-10T00:00:00.000Z',
  });
  nursery.failures.next('PUT classrecords/zt', { cut: true });
  await button('保存').click();
  await button('OK').click();
  await expect(field('今日の活動')).toHaveValue('色水遊びをした。');
  await button('保存').click();
  await expect(button('メニューを開く')).toBeVisible();
  await expect(page.getByText('色水遊びをした。')).toBeVisible();
  await expect(page.getByText(/^高橋 園長/)).toBeVisible();
});
