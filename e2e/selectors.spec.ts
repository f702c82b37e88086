import { expect, openGallery, signIn, test } from './fixtures';

test('the press that ends a search ticks the kid that was pressed', async ({ page, nursery }) => {
  nursery.data.kids = nursery.data.kids.slice(0, 2).map((kid, index) => {
    return { ...kid, withdrawDate: null, name: index === 0 ? '相川 葵' : '和田 蓮', furiGana: '' };
  });
  await signIn(page, 'principal');
  await openGallery(page, 'KidSelectors');
  await page.getByRole('button', { name: '園児を選択' }).first().click();

  await page.getByRole('textbox').fill('和田');
  await page.getByRole('checkbox', { name: '相川 葵' }).click({ delay: 50 });
  // The list is narrowed after the press, and no name is waited for while there are two.
  await expect(page.getByRole('checkbox')).toHaveCount(1);
  await expect(page.getByRole('checkbox')).toHaveAccessibleName('和田 蓮');
  await expect(page.getByRole('button', { name: /削除$/ })).toHaveAccessibleName('相川 葵 削除');
});

test('the tab key passes over a disabled check box, and the space key ticks the next one', async ({
  page,
}) => {
  await signIn(page, 'principal');
  await openGallery(page, 'CheckBoxs');
  await expect(page.getByRole('checkbox', { disabled: true })).toHaveCount(2);
  await page.getByRole('checkbox', { name: 'CheckBox2' }).focus();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Space');
  await expect(page.getByRole('checkbox', { name: 'checkOn_isOpacity_true' })).toBeChecked();
});
