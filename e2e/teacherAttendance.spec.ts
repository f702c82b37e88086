import { expect, signIn, test } from './fixtures';

test('the month is read as a calendar, day by day, and as a list', async ({ page }) => {
  await signIn(page, 'teacher');
  await page.getByRole('button', { name: /^勤務表/ }).click();
  const correction = page.getByRole('button', { name: /^2026\/06\/05 .*打刻修正$/ });
  await expect(correction).toBeVisible();
  await page.getByRole('checkbox', { name: '打刻' }).click();
  await expect(page.getByRole('button', { name: /^2026\/06\/05 .* 打刻 / })).toHaveCount(0);

  // The page of a day shows everything, and the table goes on where it was left.
  await correction.click();
  await expect(page.getByText('打刻実績')).toBeVisible();
  await page.getByRole('button', { name: '2026/06/04（木）' }).click();
  await expect(page.getByText('打刻修正申請')).toHaveCount(0);
  await page.getByRole('button', { name: '戻る' }).click();
  await page.getByRole('button', { name: '2026年07月' }).click();
  await expect(page.getByRole('button', { name: /^2026\/07\/31 \S/ })).toBeVisible();

  await page.getByRole('tab', { name: 'リスト' }).click();
  await expect(page.getByText('2026/07/31(金)')).toBeVisible();
  await expect(page.getByText('打刻実績')).toHaveCount(0);
});
