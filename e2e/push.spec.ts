import { expect, readStored, signIn, test } from './fixtures';

test.use({ hasMessages: true });

test('a pushed task raises the badge of its tab, and its notification opens it', async ({
  page,
  nursery,
}) => {
  await signIn(page, 'principal');
  await expect(page.getByRole('tab', { name: '業務ボード 1' })).toBeVisible();

  const teacher = nursery.data.teachers.find(({ email }) => email.startsWith('principal@'));
  const entry = nursery.data.tasks
    .flatMap(({ TargetByStaff }) => TargetByStaff)
    .find(({ StaffId, LastReadTime }) => StaffId === teacher?.id && LastReadTime);
  if (entry) entry.LastReadTime = null;
  const email = teacher?.email ?? '';
  await expect
    .poll(() => nursery.data.pushTokens)
    .toContainEqual(expect.objectContaining({ email }));
  nursery.push([{ email }], '新しい業務連絡', { category: 'task' });
  const tab = page.getByRole('tab', { name: '業務ボード 2' });
  await expect(tab).toBeVisible();
  expect(await page.evaluate(() => window.device.notifications.badgeCount())).toBe(15);

  await page.evaluate(() => window.device.notifications.press('新しい業務連絡'));
  await expect(tab).toHaveAttribute('aria-selected', 'true');

  // The service hears of the device once a day, and not again after a reload.
  await page.reload();
  await expect(tab).toBeVisible();
  nursery.push([{ email }], 'もう一つの業務連絡', { category: 'task' });
  await expect(() =>
    page.evaluate(() => window.device.notifications.press('もう一つの業務連絡')),
  ).toPass({ timeout: 10_000 });
  await expect(tab).toHaveAttribute('aria-selected', 'true');
});

test('a message that arrives in the background raises the badge, and opens its screen when it launches the app', async ({
  page,
  nursery,
}) => {
  await signIn(page, 'principal');
  const badge = () => page.evaluate(() => window.device.notifications.badgeCount());
  await expect.poll(badge).toBe(14);
  await expect.poll(() => readStored(page)).toContain('teacherFunctionalityIds');

  nursery.failures.every('*', { hold: true });
  const message = { data: { extras: JSON.stringify({ category: 'task' }) } };
  await page.evaluate((pushed) => {
    window.device.appState.set('background');
    return window.device.push.deliver(pushed);
  }, message);
  await expect.poll(badge).toBe(15);

  await page.addInitScript((pushed) => {
    Object.assign(window, { device: { launch: { message: pushed } } });
  }, message);
  await page.reload();
  const tab = page.getByRole('tab', { name: '業務ボード' });
  await expect(tab).toHaveAttribute('aria-selected', 'true');
});
