import { sizeLimits } from '../scripts/lib/measure/limits.ts';
import { countScripts } from '../scripts/lib/measure/page.ts';
import { expect, openApp, signIn, test } from './fixtures';

test.use({ hasMessages: true });

test('the first screens need little code', async ({ page }) => {
  // What is fetched while Home rests does not count, however slow the machine is.
  await page.addInitScript(() => {
    window.requestIdleCallback = () => 0;
  });
  const count = countScripts(page);
  await openApp(page);
  await expect(page.getByTestId('loginEmail')).toBeVisible();
  expect(await count()).toBeLessThan(sizeLimits.signIn);

  await signIn(page, 'teacher');
  await expect(page.getByRole('button', { name: '欠席連絡' })).toBeVisible();
  expect(await count()).toBeLessThan(sizeLimits.home);
});
