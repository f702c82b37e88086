import type { Page } from '@playwright/test';
import { expect, openGallery, signIn, test } from './fixtures';

async function drawPhoto(page: Page, type: string, width: number, height: number) {
  const address = await page.evaluate(
    ([mime, ...size]) => {
      const canvas = document.createElement('canvas');
      [canvas.width, canvas.height] = size;
      canvas.getContext('2d')?.fillRect(0, 0, 50, 50);
      return canvas.toDataURL(mime);
    },
    [type, width, height] as const,
  );
  return Buffer.from(address.split(',')[1] ?? '', 'base64');
}

async function choose(page: Page, source: string, name: string, buffer: Buffer) {
  const entry = page.getByRole('button', { name: source });
  // Buttons take a second press only after a while.
  await expect(async () => {
    await page.getByRole('button', { name: '点击去选择文件' }).click();
    await expect(entry).toBeVisible({ timeout: 200 });
  }).toPass();
  const chooser = page.waitForEvent('filechooser');
  await entry.click();
  await (await chooser).setFiles({ name, mimeType: '', buffer });
}

test('photos come smaller and as JPEG, and what is no photo is refused', async ({ page }) => {
  await signIn(page, 'principal');
  await openGallery(page, 'FileSelectors');

  await choose(page, '写真をとる', '1.jpg', await drawPhoto(page, 'image/jpeg', 4000, 3000));
  await expect(page.getByText('width : 1600')).toBeVisible();
  await choose(page, '写真から選択', '2.png', await drawPhoto(page, 'image/png', 900, 700));
  await expect(page.getByText('2.png.jpg', { exact: true })).toBeVisible();
  await expect(page.getByText('width : 900')).toBeVisible();

  await choose(page, '写真から選択', '3.jpg', Buffer.from('no photo'));
  await expect(page.getByRole('alertdialog')).toContainText('有効な画像ファイル');
});
