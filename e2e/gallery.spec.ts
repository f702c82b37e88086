import { expect, openGallery, signIn, test } from './fixtures';

test('every page of the gallery opens, and leads back to its list', async ({ page, context }) => {
  test.slow();
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 35.69, longitude: 139.77 });
  await signIn(page, 'principal');
  await openGallery(page);
  const list = page.getByRole('tab', { name: 'Others' });
  for (const [tab, count] of Object.entries({ Components: 40, Modules: 3, Others: 8 })) {
    await page.getByRole('tab', { name: tab }).click();
    const links = page.getByRole('link');
    await expect(links).toHaveCount(count);
    const names = await links.allInnerTexts();
    for (const name of names) {
      await test.step(name, async () => {
        await page.getByRole('link', { name, exact: true }).click();
        await expect(list).toBeHidden();
        await expect(page.getByRole('heading').first()).toBeVisible();
        await expect(page.getByText('内部エラーが発生しました')).toBeHidden();
        await page.getByRole('button', { name: '戻る' }).first().click();
        await expect(page.getByRole('link', { name, exact: true })).toBeVisible();
      });
    }
  }
});

test('a title that a narrow window makes smaller grows with it again', async ({ page }) => {
  await signIn(page, 'principal');
  await openGallery(page, 'Dropdowns');
  const title = page.getByRole('heading', { name: 'init selected index 1' });
  const getSize = () => title.evaluate((node) => parseFloat(getComputedStyle(node).fontSize));
  const full = await getSize();
  await page.setViewportSize({ width: 320, height: 568 });
  await expect.poll(getSize).toBeLessThan(full);
  await page.setViewportSize({ width: 1024, height: 768 });
  await expect.poll(getSize).toBe(full);
});

test('recycled rows stand in the page in their order, for the tab key and screen readers', async ({
  page,
}) => {
  await signIn(page, 'principal');
  await openGallery(page, 'LongList', 'More');
  const rows = page.getByText(/^園児 \d+$/);
  const read = async () => (await rows.allInnerTexts()).map((text) => Number(text.slice(3)));
  await rows.first().hover();
  for (const distance of [3000, -1000]) {
    await page.mouse.wheel(0, distance);
    await expect(page.getByText('園児 1', { exact: true })).toHaveCount(0);
    await expect(async () => {
      const order = await read();
      expect(order).toEqual(order.toSorted((one, other) => one - other));
    }).toPass();
  }
});

test('a map follows the bus, lets the user look elsewhere, and names what is pressed', async ({
  page,
}) => {
  await signIn(page, 'principal');
  await openGallery(page, 'Maps', 'More');
  const bus = page.getByRole('button', { name: 'もも号' });
  const next = page.getByRole('button', { name: '次の停留所へ' });
  await expect(bus).toBeInViewport();

  await page.mouse.move(200, 600);
  await page.mouse.down();
  await page.mouse.move(-600, 600, { steps: 5 });
  // Let go at rest: a map that still glides belongs to the user, and follows nothing.
  await page.waitForTimeout(100);
  await page.mouse.up();
  await expect(bus).not.toBeInViewport();
  await next.click();
  await expect(bus).toBeInViewport({ ratio: 1 });

  await bus.press('Enter');
  await expect(page.getByRole('status')).toHaveText('もも号');
});
