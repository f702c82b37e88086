import { expect, signIn, test } from './fixtures';

test('a colleague answers a task about a leave contact, and the badges of both follow', async ({
  page,
  browser,
}) => {
  const board = (unread?: number) => ({ name: ['業務ボード', unread].filter(Boolean).join(' ') });
  await signIn(page, 'principal');
  await page.getByRole('tab', board(1)).click();
  const card = page.getByRole('button', { name: /給食の数を一つ減らしてください/ });
  await card.click();
  await expect(page.getByRole('link', { name: /保護者からの欠席連絡/ })).toBeVisible();
  await page.getByRole('button', { name: '転送' }).last().click();

  await page.getByRole('button', { name: '教職員を選択' }).click();
  await page.getByRole('checkbox', { name: '小山 千鶴' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('textbox').fill('お迎えの時間も確認してください。');
  await page.getByRole('button', { name: '送信', exact: true }).click();
  await expect(page.getByRole('tab', board(2))).toHaveAttribute('aria-selected', 'true');

  const colleague = await browser.newPage();
  await signIn(colleague, 'teacher');
  await colleague.getByRole('tab', board(1)).click();
  await colleague.getByRole('button', { name: /お迎えの時間も確認/ }).click();
  await expect(colleague.getByRole('link', { name: /保護者からの欠席連絡/ })).toBeVisible();
  await colleague.getByRole('button', { name: '返信' }).last().click();
  await colleague.getByRole('textbox').fill('15時とのことです。');
  await colleague.getByRole('button', { name: '送信', exact: true }).click();
  await expect(colleague.getByText('返信（1件）')).toBeVisible();
  await colleague.goBack();
  await expect(colleague.getByRole('tab', { ...board(), exact: true })).toBeVisible();
  await colleague.close();

  await page.getByRole('button', { name: /お迎えの時間も確認/ }).click();
  await expect(page.getByText('15時とのことです。')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab', board(1))).toBeVisible();
});
