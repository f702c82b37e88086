import { expect, signIn, test } from './fixtures';

test('a file deep in a long folder is shown to parents, moved, and deleted', async ({
  page,
  nursery,
}) => {
  const { files } = nursery.data.fileBox;
  const [sample] = files;
  if (!sample) throw new Error('The file box is empty.');
  const id = 9_000_000;
  const createDate = '2020-01-01T00:00:00.000Z';
  for (let i = 0; i < 300; i++)
    files.push({ ...sample, id: id + i, name: `記録${i}.pdf`, categoryId: null, createDate });

  await signIn(page, 'principal');
  await page.getByRole('button', { name: '資料Box' }).click();
  const row = page.getByRole('button', { name: /^記録0\./ });
  await page.getByText('園だより').hover();
  await expect(async () => {
    await page.mouse.wheel(0, 50_000);
    await expect(row).toBeInViewport({ timeout: 100 });
  }).toPass();
  expect(nursery.journal.filter(({ path }) => path.includes('qk-cloud'))).toHaveLength(2);

  const menu = page.getByRole('button', { name: 'メニューを開く 記録0.pdf' });
  const dialog = page.getByRole('alertdialog');
  const ok = dialog.getByRole('button', { name: 'OK' });
  await menu.click();
  await page.getByRole('menuitem', { name: '保護者公開設定' }).click();
  await page.getByRole('radio', { name: /園からのお便り/ }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(dialog).toContainText('カテゴリー「園からのお便り」を設定します。');
  await ok.click();
  await expect(dialog).toContainText('成功しました。');
  await ok.click();
  await expect(row).toContainText('公開中');

  await menu.click();
  await page.getByRole('menuitem', { name: '移動' }).click();
  await page.getByRole('button', { name: '資料Box' }).last().click();
  await page.getByRole('radio', { name: '各種様式' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await ok.click();
  await expect(row).toBeHidden();

  const field = page.getByRole('textbox', { name: 'ファイル名を入力して検索' });
  await field.fill('記録0.');
  await field.press('Enter');
  await expect(row).toContainText('資料Box/各種様式');
  await row.click();
  const dots = page.getByRole('button', { name: 'メニューを開く', exact: true });
  await dots.click();
  await page.getByRole('menuitem', { name: '保護者公開停止' }).click();
  await ok.click();
  await expect(dialog).toContainText('成功しました。');
  await ok.click();
  await expect(page.getByText('公開範囲')).toBeHidden();
  await dots.click();
  await page.getByRole('menuitem', { name: '削除' }).click();
  await ok.click();
  await expect(field).toBeVisible();
  await expect(page.getByText('データがありません')).toBeVisible();
});
