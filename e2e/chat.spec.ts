import { expect, signIn, test } from './fixtures';

test('the chat signs in by itself, sets the badge and opens the talk of a notification', async ({
  page,
  nursery,
}) => {
  await signIn(page, 'principal');
  const tab = page.getByRole('tab', { name: 'チャット' });
  await expect(tab).toHaveAccessibleName('チャット 3');

  expect(await page.evaluate(() => document.cookie)).toMatch(/local\.tid=\d+; local\.at=./);

  const institution = nursery.data.institutions[0];
  await page.evaluate(
    (institutionId) =>
      window.device.push.deliver({
        messageId: '1',
        notification: { title: '乳児チーム' },
        data: { extras: JSON.stringify({ category: 'chat', groupID: 'young', institutionId }) },
      }),
    institution?.id,
  );
  await page.evaluate(() => window.device.notifications.press('乳児チーム'));
  const chat = page.frameLocator('iframe[title="チャット"]');
  await expect(chat.getByRole('heading', { name: '乳児チーム' })).toBeVisible();
  await expect(tab).toHaveAccessibleName('チャット 2');

  // The address of the tab is the app's own.
  await page.reload();
  await expect(tab).toBeVisible();

  await page.getByRole('tab', { name: /^マイページ/ }).click();
  await page.getByRole('button', { name: '設定', exact: true }).click();
  await page.getByRole('button', { name: 'ログアウト' }).click();
  await expect(page.getByTestId('loginEmail')).toBeVisible();
  expect(await page.evaluate(() => document.cookie)).toBe('');
});
