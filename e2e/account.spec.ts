import { expect, signIn, test } from './fixtures';

test('after a change of the institution nothing of the former one comes back', async ({
  page,
  nursery,
}) => {
  await signIn(page, 'several');
  await page.getByText('ひだまりこども園').click();
  const bus = page.getByRole('button', { name: '園バス' });
  await expect(bus).toBeVisible();

  await page.getByRole('tab', { name: 'マイページ' }).click();
  await page.getByRole('button', { name: '現在の学園 ひだまりこども園' }).click();
  await page.getByRole('button', { name: 'みなと保育所' }).click();
  await expect(page.getByRole('button', { name: '現在の学園 みなと保育所' })).toBeVisible();

  const home = page.getByRole('tab', { name: 'ホーム' });
  const ownClass = page.getByText('さくら組');
  await home.click();
  await expect(ownClass).toBeVisible();
  await expect(bus).toBeHidden();

  // What the device has stored is all that there is now.
  nursery.failures.every('*', { cut: true });
  await page.reload();
  await expect(ownClass).toBeVisible();
  await expect(bus).toBeHidden();
  await expect(page.getByText('ひだまりこども園')).toBeHidden();
});

test('a sign-out needs no connection', async ({ page, nursery }) => {
  await signIn(page, 'teacher');
  await page.getByRole('tab', { name: 'マイページ' }).click();
  await page.getByRole('button', { name: '設定', exact: true }).click();
  nursery.failures.every('*', { cut: true });
  await page.getByRole('button', { name: 'ログアウト' }).click();
  await expect(page.getByTestId('loginEmail')).toHaveValue('teacher@hidamari.example');
  await page.reload();
  await expect(page.getByTestId('loginEmail')).toBeVisible();
});
