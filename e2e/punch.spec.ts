import { expect, readStored, signIn, test } from './fixtures';

test.use({ viewport: { width: 1024, height: 768 } });

test('a tablet at the door is locked, restarted and cut off, punches siblings and leaves with a staff password', async ({
  page,
  nursery,
}) => {
  const code = page.getByRole('img', { name: 'QRコード' });
  const codes = () => nursery.requests('POST qrcode/zt/create').length;
  await signIn(page, 'principal');
  await page.getByRole('button', { name: '打刻管理', exact: true }).click();
  await page.getByRole('button', { name: 'QRコード' }).click();
  await page.getByRole('switch', { name: 'ロック' }).click();
  for (const steps of [-1, -2]) {
    await page.evaluate((distance) => history.go(distance), steps);
    await page.getByRole('button', { name: 'キャンセル' }).click();
  }
  await page.evaluate(() => window.device.links.arrive('rezuvevozer://comment'));
  await expect(code).toBeVisible();
  await expect.poll(() => readStored(page)).toMatch(/punchSetting[^}]*lock\W+true/);

  nursery.data.punchStation.validity = 1000;
  await page.reload();
  await expect(code).toBeVisible();
  const lost = nursery.failures.every('*', { cut: true });
  const before = codes();
  await expect.poll(codes).toBeGreaterThan(before + 1);
  await expect(code).toBeVisible();
  nursery.data.punchStation.validity = 60_000;
  lost.lift();

  const { kids } = nursery.data;
  const second = kids.find(({ id, familyId }) => id !== familyId);
  const first = kids.find(({ id }) => id === second?.familyId);
  if (!first || !second) throw new Error('There are no siblings.');
  nursery.data.punches = [];
  await page.getByRole('button', { name: '手 動' }).click();
  await page.getByRole('button', { name: first.name }).click();
  await page.getByRole('checkbox', { name: second.name }).click();
  await page.getByRole('button', { name: '登園' }).click();
  await expect(page.getByText('受け付けました')).toBeVisible();
  expect(nursery.data.punches).toMatchObject([
    { kidId: first.id, goSchoolPunchTime: expect.stringMatching(/^08:3/) },
    { kidId: second.id, goSchoolPunchTime: expect.stringMatching(/^08:3/) },
  ]);
  await page.getByRole('button', { name: 'OK' }).click();

  await page.getByRole('button', { name: 'あ', exact: true }).click();
  await page.getByRole('button', { name: '戻る' }).click();
  await page.getByRole('textbox', { name: 'メールアドレス' }).fill('teacher@hidamari.example');
  await page.getByRole('textbox', { name: 'パスワード' }).fill('hidamari1');
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('打刻方法をお選びください。')).toBeVisible();
  await page.getByRole('button', { name: '戻る' }).click();
  await expect(page.getByRole('tab', { name: /^業務ボード/ })).toBeVisible();
});
