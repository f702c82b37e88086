import type { Page } from '@playwright/test';
import type { Failure } from '../service/failures.ts';
import { expect, readStored, signIn, test } from './fixtures';

/** The app waits fifteen seconds for an answer; here it gives up sooner. */
test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    const { prototype } = XMLHttpRequest;
    const timeout = Object.getOwnPropertyDescriptor(prototype, 'timeout');
    Object.defineProperty(prototype, 'timeout', {
      ...timeout,
      set(milliseconds: number) {
        timeout?.set?.call(this, milliseconds / 10);
      },
    });
  }),
);

const failures: [Failure, message: string][] = [
  [{ cut: true }, 'ネットワークに接続していません。'],
  [{ hold: true }, '処理がタイムアウトしました。'],
  [{ status: 403, body: {} }, '内部エラーが発生しました'],
  [{ status: 503, body: {} }, 'ただいまメンテナンス中の為'],
  [{ status: 500, body: '<html>Bad gateway</html>' }, '内部エラーが発生しました'],
  [{ status: 200, body: '<html>Wi-Fi</html>' }, '内部エラーが発生しました'],
];
/** The one message that shows, with none behind it. */
async function readMessage(page: Page) {
  const dialog = page.getByRole('alertdialog');
  const message = await dialog.innerText();
  await dialog.getByRole('button').click();
  expect(await page.evaluate(() => window.device.alert.current())).toBeUndefined();
  return message;
}

test('whatever fails, one message tells it, and what was typed can be sent again', async ({
  page,
  nursery,
}) => {
  await signIn(page, 'teacher');
  await page.getByRole('tab', { name: 'マイページ' }).click();
  const account = nursery.data.accounts.find(({ email }) => email.startsWith('teacher@'));
  await page.getByText(account?.displayName ?? '').click();
  const name = page.getByPlaceholder('名前');
  const save = page.getByRole('button', { name: 'OK' });

  await name.fill('名前の途中');
  for (const [failure, message] of failures) {
    const active = nursery.failures.every('POST users/changeDisplayName', failure);
    await name.press('Enter');
    // What is typed until the answer would be lost with the form.
    await page.keyboard.type('後');
    expect(await readMessage(page)).toContain(message);
    await expect(name).toHaveValue('名前の途中');
    await expect(name).toBeFocused();
    active.lift();
  }
  await save.click();
  await expect(page.getByRole('button', { name: '名前の途中' })).toBeVisible();
});

test('Home stands at once from what the device has kept, whatever the service answers', async ({
  page,
  nursery,
}) => {
  await signIn(page, 'teacher');
  const menu = page.getByRole('button', { name: '欠席連絡', includeHidden: true });
  // In place of what is missing, or in a dialog when something without a place has failed first.
  const message = page.getByRole('alert').or(page.getByRole('alertdialog'));
  await expect.poll(() => readStored(page)).toContain('teacherFunctionalityIds');

  const garbage = [{ status: 200 }, { body: 5 }, { body: { data: 'x' } }];
  for (const failure of [{ hold: true }, { cut: true }, { status: 503, body: {} }, ...garbage]) {
    const active = nursery.failures.every('*', failure);
    await page.reload();
    await expect(menu).toBeVisible();
    await expect(message.first()).toBeVisible();
    await expect(menu).toBeVisible();
    active.lift();
  }
});

test('a device that starts without a connection catches up when it is back', async ({
  page,
  nursery,
}) => {
  await signIn(page, 'several');
  await page.getByText('みなと保育所').waitFor();
  const lost = nursery.failures.every('*', { cut: true });
  await page.reload();
  await readMessage(page);
  lost.lift();
  await page.getByRole('button', { name: '再読み込み' }).click();
  await page.getByText('みなと保育所').click();

  const ownClass = page.getByText('さくら組');
  await expect(ownClass).toBeVisible();
});
