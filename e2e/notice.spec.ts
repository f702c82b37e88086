import { expect, signIn, test } from './fixtures';

test('a notice grows from a template into a letter that shows who has read it', async ({
  page,
  nursery,
}) => {
  const dialog = page.getByRole('alertdialog');
  const agree = () => dialog.getByRole('button', { name: 'OK' }).click();
  const title = page.getByRole('textbox', { name: 'タイトルを入力してください。' });
  await signIn(page, 'principal');
  await page.getByRole('button', { name: '園のお知らせ' }).click();
  await page.getByRole('button', { name: '新規' }).click();

  await page.getByRole('button', { name: 'テンプレート選択' }).click();
  await page.getByRole('button', { name: /臨時休園/ }).click();
  await page.getByRole('button', { name: '次へ' }).click();
  await expect(dialog).toContainText('上書きされます');
  await agree();
  await expect(title).toHaveValue('臨時休園');
  await title.fill('明日は臨時休園です');
  await page.getByRole('button', { name: 'クラスの選択' }).click();
  const receivers = page.getByRole('checkbox', { name: 'ひよこ組' });
  await receivers.click();

  // Somebody presses a notification in the middle of it.
  const message = { data: { extras: JSON.stringify({ category: 'task' }) } };
  await page.evaluate((pushed) => window.device.push.open(pushed), message);
  await expect(dialog).toContainText('編集した内容を保存せずに終了します。');
  await dialog.getByRole('button', { name: 'キャンセル' }).click();
  await expect(receivers).toBeChecked();
  await page.getByRole('button', { name: 'OK', exact: true }).click();

  const photo = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: '写真から選択' }).click();
  await page.getByRole('button', { name: '写真から選択' }).last().click();
  await (await photo).setFiles('assets/img/user/avatar.png');
  await expect(page.getByRole('img', { name: /^avatar/ })).toBeVisible();
  const file = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: '添付ファイル' }).click();
  await (await file).setFiles({ name: '案内.pdf', mimeType: '', buffer: Buffer.alloc(1000) });
  await expect(page.getByRole('button', { name: /^案内\.pdf\(100\.00%\)/ })).toBeVisible();

  await expect(title).toHaveValue('明日は臨時休園です');
  nursery.failures.next('POST notice/zt', { cut: true });
  const draft = page.getByRole('button', { name: '下書きの保存' });
  await draft.click();
  await agree();
  await draft.click();
  await page.getByRole('button', { name: /明日は臨時休園です/ }).click();
  await page.getByRole('button', { name: 'メニューを開く' }).click();
  await page.getByRole('menuitem', { name: '編集' }).click();
  await expect(page.getByRole('button', { name: '案内.pdf 削除' })).toBeVisible();
  await page.getByRole('button', { name: '送信', exact: true }).click();
  await expect(dialog).toContainText('送信します。よろしいですか。');
  await agree();
  await expect(page.getByRole('tab', { name: '送信済' })).toHaveAttribute('aria-selected', 'true');

  const sent = nursery.data.notices.find((notice) => notice.title === '明日は臨時休園です');
  const reader = sent?.receiverStudent[0];
  Object.assign(sent ?? {}, { seals: { [reader?.kidId ?? 0]: sent?.createTime } });
  await page.getByRole('button', { name: /明日は臨時休園です/ }).click();
  const letter = page.frameLocator('iframe[srcdoc]');
  await expect(letter.getByText(/^警報が発令されたため/)).toBeVisible();
  await expect(letter.getByRole('img')).toBeVisible();
  await page.getByRole('button', { name: 'メニューを開く' }).click();
  await page.getByRole('menuitem', { name: '受信詳細' }).click();
  await expect(page.getByText('既読 1 人')).toBeVisible();
  await page.getByRole('button', { name: 'すべて' }).click();
  await page.getByRole('radio', { name: '既読' }).click();
  await expect(page.getByText(reader?.kidName ?? '')).toBeVisible();
});

test('the keyboard scrolls the list at once, and writes into the search each time it opens', async ({
  page,
}) => {
  await signIn(page, 'principal');
  await page.getByRole('button', { name: '園のお知らせ' }).click();
  const notice = page.getByRole('button', { name: /本日のお迎えについて/ });
  await expect(notice).toBeInViewport();
  await page.keyboard.press('PageDown');
  await expect(notice).not.toBeInViewport();

  for (const word of ['遠足', '夏祭り']) {
    await page.getByRole('button', { name: 'キーワードを入力して検索' }).click();
    const field = page.getByRole('textbox');
    await expect(field).toBeFocused();
    await page.keyboard.type(word, { delay: 200 });
    await expect(field).toHaveValue(word);
    await page.getByRole('button', { name: 'キャンセル' }).click();
  }
});
