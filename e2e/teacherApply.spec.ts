import type { Page } from '@playwright/test';
import { expect, signIn, test } from './fixtures';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** The card around a row that can be pressed, with its stamp and its buttons. */
const cardOf = (page: Page, name: RegExp) =>
  page.locator('div', { has: button(page, name) }).last();

test('a leave is sent back, changed and approved, and either side sees it at once', async ({
  page,
  colleague: desk,
  nursery,
}) => {
  const leave = cardOf(page, /^年次有給休暇.*2026\/06\/10/);
  const stamp = (name: string) => leave.getByRole('img', { name });
  await signIn(page, 'teacher');
  await button(page, /^勤務表/).click();
  await page.getByRole('tab', { name: 'リスト' }).click();
  for (const kind of ['シフト', '打刻']) await page.getByRole('checkbox', { name: kind }).click();
  await button(page, '勤怠申請').click();
  await page.getByText('休暇申請', { exact: true }).click();
  await button(page, '年次有給休暇').click();
  await button(page, '送信').click();
  await button(page, 'OK').click();
  await expect(stamp('承認待ち')).toBeVisible();

  const dialog = desk.getByRole('dialog');
  const request = /^桜井 あかね.*06\/10/;
  await signIn(desk, 'principal');
  await button(desk, /^承認管理/).click();
  await cardOf(desk, request).getByRole('button', { name: '差戻' }).click();
  await dialog.getByRole('textbox').fill('午後だけでお願いします');
  await dialog.getByRole('button', { name: '差戻' }).click();
  await expect(desk.getByText('申請を差戻しました。')).toBeVisible();
  await button(desk, 'OK').click();
  await expect(button(desk, request)).toHaveCount(0);

  await expect(stamp('差戻')).toBeVisible();
  await leave.getByRole('button').click();
  await button(page, /^差戻/).click();
  await expect(page.getByText('コメント：午後だけでお願いします')).toBeVisible();
  await button(page, '戻る').click();
  await button(page, 'メニューを開く').click();
  await page.getByText('編集', { exact: true }).click();
  await page.getByRole('textbox').fill('通院のため');
  await button(page, '送信').click();
  await button(page, 'OK').click();
  await expect(stamp('承認待ち')).toBeVisible();

  await button(desk, request).click();
  await expect(desk.getByText('通院のため')).toBeVisible();
  await button(desk, /^承認$/).click();
  await dialog.getByRole('button', { name: '承認' }).click();
  await button(desk, 'OK').click();
  await expect(button(desk, /^承認済/)).toBeVisible();
  await expect(button(desk, '差戻')).toHaveCount(0);
  await expect(stamp('承認済')).toBeVisible();
  expect(nursery.data.staffApplications.at(-1)?.history).toHaveLength(4);
});
