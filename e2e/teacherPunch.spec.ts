import type { Locator, Page } from '@playwright/test';
import { rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, readStored, signIn, test } from './fixtures';

/** What the browser takes for its camera: pictures one after another, here a single one. */
const film = join(tmpdir(), `camera-${process.pid}.mjpeg`);

test.use({
  launchOptions: {
    executablePath: process.env['CHROMIUM'],
    args: [
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
      `--use-file-for-fake-video-capture=${film}`,
    ],
  },
});
test.afterEach(() => rmSync(film, { force: true }));

/** Holds the camera before a picture of the page. */
async function showToCamera(page: Page, code: Locator) {
  const picture = (await code.screenshot()).toString('base64');
  const wall = await page.context().newPage();
  await wall.setViewportSize({ width: 640, height: 480 });
  await wall.setContent(
    `<body style="margin: 0; text-align: center"><img height="480" src="data:image/png;base64,${picture}">`,
  );
  writeFileSync(film, await wall.screenshot({ type: 'jpeg', scale: 'css' }));
  await wall.close();
}

test('staff punch on their phone by the code of a station that was locked, restarted and cut off', async ({
  page,
  nursery,
}) => {
  const code = page.getByRole('img', { name: 'QRコード' });
  const codes = () => nursery.requests('POST qrcode/zt/create').length;
  await page.setViewportSize({ width: 1024, height: 768 });
  await signIn(page, 'principal');
  await page.getByRole('button', { name: '打刻管理（教）' }).click();
  await page.getByRole('switch', { name: 'ロック' }).click();
  await expect.poll(() => readStored(page)).toMatch(/teacherPunchSetting[^}]*lock\W+true/);

  nursery.data.punchStation.validity = 31_000;
  await page.reload();
  await expect(code).toBeVisible();
  const lost = nursery.failures.every('*', { cut: true });
  const before = codes();
  await expect.poll(codes).toBeGreaterThan(before + 1);
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(code).toBeVisible();
  nursery.data.punchStation.validity = 5 * 60_000;
  lost.lift();
  const old = nursery.data.staffCodes.length;
  await expect.poll(() => nursery.data.staffCodes.length).toBeGreaterThan(old);
  await showToCamera(page, code);

  await page.getByRole('button', { name: '戻る' }).click();
  await page.getByRole('textbox', { name: 'パスワード' }).fill('hidamari1');
  await page.getByRole('button', { name: 'OK' }).click();
  await page.setViewportSize({ width: 390, height: 844 });
  await page.getByRole('button', { name: '出退勤打刻' }).click();
  await page.getByRole('button', { name: '出勤', exact: true }).click();
  await expect(page.getByText('受け付けました')).toBeVisible();
  await expect(page.getByText(/^08:3\d$/)).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  await page.getByRole('button', { name: '打刻管理（教）' }).click();
  await expect(page.getByText(/小山\s千鶴、/)).toBeVisible();
});
