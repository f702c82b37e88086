import { expect, signIn, test } from './fixtures';

test('a comment is answered from its notification on, and one less waits', async ({
  page,
  nursery,
}) => {
  await signIn(page, 'principal');
  await expect(page.getByRole('tab', { name: 'ホーム 14' })).toBeVisible();

  const teacher = nursery.data.teachers.find(({ email }) => email.startsWith('principal@'));
  const waiting = nursery.data.comments.find(
    ({ institutionId, isResponse }) => institutionId === 301 && isResponse === 0,
  );
  if (!teacher || !waiting) throw new Error('Nobody waits for an answer.');
  const content = '熱が下がりました。明日から登園します。';
  const sendTime = '2026-06-09T23:31:00.000Z';
  nursery.data.comments.push({ ...waiting, id: 69_999, content, sendTime });
  const { email } = teacher;
  await expect
    .poll(() => nursery.data.pushTokens)
    .toContainEqual(expect.objectContaining({ email }));
  nursery.push([{ email }], '新しいメッセージ', { category: 'daily', tag: 'comment' });
  await expect(page.getByRole('tab', { name: 'ホーム 15' })).toBeVisible();
  await page.evaluate(() => window.device.notifications.press('新しいメッセージ'));
  await expect(page.getByRole('button', { name: 'メッセージ 4' })).toBeVisible();

  await page.getByRole('button', { name: new RegExp(`${content}.*未返信`) }).click();
  await page.getByRole('button', { name: '確認', exact: true }).click();
  await page.getByRole('button', { name: '定型文' }).click();
  await page.getByRole('checkbox', { name: 'お大事になさってください。' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: '戻る' }).last().click();
  await expect(page.getByText('編集した内容を保存せずに終了します。')).toBeVisible();
  await page.getByRole('alertdialog').getByRole('button', { name: 'キャンセル' }).click();
  await page.getByRole('button', { name: '返信', exact: true }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK', exact: true }).click();
  await expect(page.getByRole('textbox')).toHaveCount(0);
  await page.getByRole('button', { name: '戻る' }).last().click();

  await expect(
    page.getByRole('button', { name: new RegExp(`${content}.*お大事になさってください。`) }),
  ).toBeVisible();
  await expect(page.getByRole('button', { name: 'メッセージ 3' })).toBeVisible();
  await page.getByRole('button', { name: '戻る' }).last().click();
  await expect(page.getByRole('tab', { name: 'ホーム 14' })).toBeVisible();
});
