import type { Locator, Page } from '@playwright/test';
import { expect, signIn, test } from './fixtures';

/** The camera looks at the portrait that it shows, as soon as it is ready. */
const look = (page: Page, times = 1) =>
  page.waitForFunction((count) => {
    const { faceCamera } = window.device;
    if (!faceCamera.see({})) return false;
    for (let time = 1; time < count; time += 1) faceCamera.see({});
    return true;
  }, times);

/** A step needs several looks within a second, which a busy machine may miss. */
const lookUntil = (button: Locator) =>
  expect(async () => {
    await look(button.page(), 6);
    await expect(button).toBeEnabled({ timeout: 500 });
  }).toPass();

test('a face is registered in guided steps, recognised, and punches at the station', async ({
  page,
  nursery,
}) => {
  nursery.data.staffPunches = [];
  await signIn(page, 'principal');
  await page.getByRole('tab', { name: /^マイページ/ }).click();
  await page.getByRole('button', { name: '顔登録' }).click();
  await expect(page.getByRole('heading', { name: '顔登録', exact: true })).toBeVisible();
  await page.evaluate(() => window.device.permissions.set('camera', 'granted'));
  await page.getByRole('button', { name: '顔登録', exact: true }).click();

  const take = page.getByRole('button', { name: '撮る' });
  const save = page.getByRole('button', { name: '保存' });
  await expect(take).toBeDisabled();
  await lookUntil(take);
  await take.click();
  await lookUntil(save);
  await save.click();
  await page.getByRole('button', { name: 'OK' }).click();

  await page.getByRole('button', { name: '検証' }).click();
  await look(page);
  await expect(page.getByText(/^小山 千鶴さん、顔登録が完了しました/)).toBeVisible();
  await page.getByRole('button', { name: /^閉じる（/ }).click();

  await page.getByRole('button', { name: '戻る' }).click();
  await page.getByRole('tab', { name: 'ホーム' }).click();
  await page.getByRole('button', { name: '打刻管理（教）' }).click();
  await page.getByRole('button', { name: '顔認識' }).click();
  await look(page);
  await page.getByRole('button', { name: /^出勤/ }).click();
  await expect(page.getByText('受け付けました')).toBeVisible();
  expect(nursery.data.staffPunches).toMatchObject([{ punchStart: expect.stringMatching(/^08:3/) }]);
});
