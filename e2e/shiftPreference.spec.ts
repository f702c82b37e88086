import type { Locator, Page } from '@playwright/test';
import { expect, signIn, test } from './fixtures.ts';

const getDay = (page: Page, day: string) =>
  page.getByRole('button', { name: new RegExp(`^2026/07/${day}`) });
const press = (page: Page | Locator, name: string) =>
  page.getByRole('button', { name, exact: true }).click();

test('a month of wishes is filled at once, changed by day, handed in and taken back', async ({
  page,
  nursery,
}) => {
  await signIn(page, 'teacher');
  await page.getByText('シフト希望').click();
  await expect(page.getByText('提出締切日：6月20日')).toBeVisible();

  await press(page, '一括設定');
  await press(page, '曜日·祝日ごと設定を追加');
  await page.getByRole('checkbox', { name: '土曜日' }).last().click();
  await press(page, '出退勤時間 --:-- ~ --:--');
  await press(page.getByRole('dialog', { name: '出退勤時間' }), 'OK');
  await press(page.getByRole('dialog', { name: '一括設定' }), 'OK');
  await expect(getDay(page, '31')).toHaveAccessibleName('2026/07/31 08:30 ~ 17:30');
  await expect(getDay(page, '25')).toHaveAccessibleName('2026/07/25 09:00 ~ 18:00');
  await expect(getDay(page, '20')).toHaveAccessibleName('2026/07/20 海の日');
  await expect(getDay(page, '08')).toHaveAccessibleName('2026/07/08 年休(午前)');

  await getDay(page, '31').click();
  await press(page, '削除');
  await press(page, 'OK');
  await expect(getDay(page, '31')).toHaveAccessibleName('2026/07/31 指定なし');
  await getDay(page, '31').click();
  await page.getByPlaceholder('入力してください').fill('帰省のため');
  await press(page, '保存');
  await expect(getDay(page, '31')).toHaveAccessibleName('2026/07/31 年休(終日)');

  await press(page, '月提出');
  await press(page, 'OK');
  await expect(page.getByText('提出済')).toBeVisible();
  await expect(page.getByText('一括設定')).toBeHidden();
  await press(page, '月提出を取り消す');
  await press(page, 'OK');
  await expect(page.getByText('未提出')).toBeVisible();
  expect(nursery.requests('POST preference/zt/submit')).toHaveLength(1);
});

test('a day that is being filled in waits while a notification is followed', async ({
  page,
  nursery,
}) => {
  await signIn(page, 'teacher');
  await page.getByText('シフト希望').click();
  await getDay(page, '31').click();
  const reason = page.getByPlaceholder('入力してください');
  await reason.fill('帰省のため');

  const email = 'teacher@hidamari.example';
  const teacher = nursery.data.teachers.find((other) => other.email === email);
  const application = nursery.data.staffApplications.find((it) => it.teacherId === teacher?.id);
  nursery.push([{ email }], '休暇申請が承認されました', {
    category: 'teacherApply',
    institutionId: teacher?.institutionId,
    teacherApplyId: application?.id,
    teacherApplyTitle: '休暇申請',
  });
  await expect(() =>
    page.evaluate(() => window.device.notifications.press('休暇申請が承認されました')),
  ).toPass();
  await expect(page.getByRole('heading', { name: '休暇申請' })).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  await press(page, '戻る');
  await expect(reason).toHaveValue('帰省のため');
});
