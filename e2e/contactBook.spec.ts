import type { Page } from '@playwright/test';
import { expect, signIn, test } from './fixtures';

const photo = {
  name: 'photo.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
};

/** The screen that was opened last; those below it stay in the page. */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).last().click();
const confirm = (page: Page) =>
  page.getByRole('button', { name: 'OK', exact: true }).last().click();

test('a page is written with a picture, goes out at its hour or at once, and comes back', async ({
  page,
  nursery,
}) => {
  const day = '2026-06-10';
  const { data } = nursery;
  const kid = data.kids.find(({ classId }) => classId === data.classes[0]?.id);
  if (!kid) throw new Error('The class is empty.');
  data.contactBookPages = data.contactBookPages.filter(
    ({ kidId, date, type }) => kidId !== kid.id || date !== day || type !== 2,
  );
  const findPage = () =>
    data.contactBookPages.find(
      ({ kidId, date, type }) => kidId === kid.id && date === day && type === 2,
    );

  await signIn(page, 'principal');
  await page.getByText('連絡帳', { exact: true }).first().click();
  await page.getByRole('tab', { name: '先生欄' }).click();
  await page.getByRole('button', { name: '新規' }).first().click();
  await expect(page.getByText('連絡帳（先生欄）')).toBeVisible();
  await press(page, '家庭欄参照');
  await expect(page.getByText('ご家庭での様子')).toBeVisible();
  await press(page, '戻る');
  await expect(page.getByText(/編集した内容を保存せずに/)).toBeVisible();
  await press(page, 'キャンセル');

  await page.getByPlaceholder('入力してください').first().fill('砂場で大きな山を作りました。');
  await press(page, '園の写真 新規');
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('写真から選択', { exact: true }).click();
  await (await chooser).setFiles(photo);
  await expect(page.getByRole('button', { name: '写真 1', exact: true })).toBeVisible();
  await expect(page.getByRole('switch')).toBeChecked();
  await press(page, '保存');

  const card = page.getByRole('button', { name: new RegExp(`${kid.name}.*予約公開時刻 +17:00`) });
  await expect(card).toContainText('砂場で大きな山を作りました。');
  expect(findPage()).toMatchObject({ isDraft: true, publicTime: `${day}T08:00:00.000Z` });
  await card.click();
  await press(page, 'メニューを開く');
  await page.getByRole('menuitem', { name: '公開' }).click();
  await confirm(page);
  await expect(page.getByText('成功しました。')).toBeVisible();
  await confirm(page);
  await expect(page.getByText('（予約）')).toHaveCount(0);
  expect(findPage()).toMatchObject({ isDraft: false });

  await press(page, 'メニューを開く');
  await page.getByRole('menuitem', { name: '公開を取消' }).click();
  await confirm(page);
  await confirm(page);
  await press(page, 'メニューを開く');
  await page.getByRole('menuitem', { name: '編集' }).click();
  await page.getByRole('textbox').first().fill('トンネルも通りました。');
  await press(page, '保存');
  // The editor leads back to the list, not to the page as it was.
  const row = page.getByRole('button', { name: new RegExp(kid.name) });
  await expect(row).toContainText('トンネルも通りました。');

  await row.click();
  await expect(page.getByText('生活記録')).toBeVisible();
  const byColleague = { contactBookItemId: 6, value: '[{"value":"川も掘りました。"}]' };
  Object.assign(findPage() ?? {}, { items: [byColleague] });
  await press(page, '戻る');
  await expect(row).toContainText('川も掘りました。');
});

test('the drafts of a class go out together', async ({ page, nursery }) => {
  const waiting = () =>
    nursery.data.contactBookPages.filter(
      ({ institutionId, date, isDraft, publicTime }) =>
        institutionId === 301 && date === '2026-06-10' && isDraft && !publicTime,
    );
  const count = waiting().length;
  expect(count).toBeGreaterThan(1);
  await signIn(page, 'principal');
  await page.getByText('連絡帳', { exact: true }).first().click();
  await page.getByRole('tab', { name: '先生欄' }).click();
  await press(page, '一括公開');
  await page.getByRole('button', { name: /削除$/ }).first().click();
  await confirm(page);
  await page.getByText(/選択している園児の連絡帳を/).waitFor();
  await confirm(page);
  await expect(page.getByText('成功しました。')).toBeVisible();
  await confirm(page);
  await expect(page.getByRole('tab', { name: '先生欄' })).toBeVisible();
  expect(waiting()).toHaveLength(1);
});
