import { expect, signIn, test } from './fixtures';

const PUT = 'PUT storage/:blob{.+}';
const toFile = (name: string) => ({ name, mimeType: '', buffer: Buffer.alloc(200_000, 1) });

test('files of the device go into a folder, also after a stop and an impatient OK', async ({
  page,
  nursery,
}) => {
  await signIn(page, 'principal');
  await page.getByRole('button', { name: '資料Box' }).click();
  await page.getByRole('button', { name: '保健だより' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'アップロード' }).click();
  await (await chooser).setFiles([toFile('冬の感染症.pdf'), toFile('手洗い.png')]);
  await page.getByRole('textbox', { name: '備考' }).fill('玄関にも掲示してください。');

  const dialog = page.getByRole('alertdialog');
  await page.goBack();
  await expect(dialog).toContainText('編集した内容を保存せずに終了します。');
  await dialog.getByRole('button', { name: 'キャンセル' }).click();

  const ok = page.getByRole('button', { name: 'OK', exact: true });
  const held = nursery.failures.next(PUT, { hold: true });
  await ok.dblclick();
  await expect(page.getByRole('button', { name: /^手洗い\.png\(100\.00%\)/ })).toBeDisabled();
  await expect(dialog).toBeHidden();
  // It takes no press that may have been meant for "OK".
  await expect(async () => {
    await page.getByRole('button', { name: 'ｷｬﾝｾﾙ' }).click();
    await expect(dialog).toContainText('アップロードを停止します。', { timeout: 200 });
  }).toPass();
  await dialog.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByRole('button', { name: '冬の感染症.pdf 削除' })).toBeEnabled();
  held.lift();

  await ok.click();
  await expect(page.getByRole('textbox', { name: '備考' })).toBeHidden();
  await page.getByRole('button', { name: /^冬の感染症\.pdf/ }).click();
  await expect(page.getByText('玄関にも掲示してください。')).toBeVisible();
  expect(nursery.data.fileBox.files.filter(({ name }) => name === '手洗い.png')).toHaveLength(1);
});
