import { expect, openGallery, signIn, test } from './fixtures';

test('the back button and the escape key close only the window on top', async ({ page }) => {
  await signIn(page, 'principal');
  await openGallery(page, 'BottomSheets', 'More');
  const opener = page.getByRole('button', { name: 'Menu', exact: true });
  const sheet = page.getByRole('dialog', { name: '園だより' });
  const question = page.getByRole('alertdialog');

  await opener.click();
  await sheet.getByRole('menuitem', { name: '削除' }).click();
  await question.getByRole('button', { name: 'キャンセル' }).click();
  await expect(question).toBeHidden();
  await expect(sheet).toBeVisible();

  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await expect(opener).toBeFocused();

  await opener.click();
  await expect(sheet).toBeVisible();
  await page.goBack({ waitUntil: 'commit' });
  await expect(sheet).toBeHidden();
  await expect(page).toHaveURL('/BottomSheets');
  await page.goBack();
  await expect(page).toHaveURL('/DemoMore');
});
