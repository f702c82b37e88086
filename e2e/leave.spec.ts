import {
  announcedRide,
  announcedState,
  attendState,
} from '../service/features/leaves/attendance.ts';
import { expect, signIn, test } from './fixtures';

test('an absence that a teacher enters is known everywhere, and a task follows from it', async ({
  page,
  nursery,
}) => {
  const kid = nursery.data.kids.find(({ busId, withdrawDate }) => busId === 7001 && !withdrawDate);
  const kidClass = nursery.data.classes.find(({ id }) => id === kid?.classId);
  if (!kid || !kidClass) throw new Error('Nobody rides the bus.');
  const today = '2026-06-10';
  nursery.data.leaves = nursery.data.leaves.filter(({ kidId }) => kidId !== kid.id);
  const waiting = nursery.data.leaves.filter(
    ({ status, institutionId }) => status === 0 && institutionId === 301,
  ).length;

  await signIn(page, 'principal');
  await page
    .getByRole('button', { name: /^欠席連絡/ })
    .first()
    .click();
  await page.getByRole('button', { name: '登録' }).click();
  await page.getByRole('button', { name: /^園児/ }).click();
  await page
    .getByRole('button', { name: /^クラス/ })
    .last()
    .click();
  await page.getByRole('radio', { name: kidClass.name }).click();
  await page.getByRole('radio', { name: new RegExp(kid.name) }).click();
  const rides = page.getByRole('button', { name: 'のらない' });
  await expect(rides).toHaveCount(2);
  for (const ride of await rides.all()) await ride.click();
  await page.getByRole('textbox').fill('お母さまからお電話がありました。');
  await page.getByRole('button', { name: '保存' }).click();
  await expect(page.getByRole('button', { name: '登録' })).toBeVisible();

  const card = page.getByRole('button', { name: new RegExp(kid.name) }).first();
  await expect(card).toContainText('欠席');
  await expect(page.getByRole('button', { name: `欠席連絡 ${waiting + 1}` })).toBeVisible();
  const ride = { kidId: kid.id, busId: 7001, tag: 1 } as const;
  expect(announcedState(nursery.data, kid.id, today)).toBe(attendState.sick);
  expect(announcedRide(nursery.data, ride, today)).toBe(0);

  await card.click();
  await page.getByRole('button', { name: 'メニューを開く' }).click();
  await page.getByText('作業依頼', { exact: true }).last().click();
  await expect(page.getByText(new RegExp(`${kid.name}.*の保護者からの欠席連絡`))).toBeVisible();
  await page.getByRole('textbox').fill('給食を一つ減らしてください。');
  await page.getByRole('button', { name: '業務グループを選択' }).click();
  await page.getByRole('checkbox', { name: '行事委員会' }).click();
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await page.getByRole('button', { name: '送信', exact: true }).click();

  await page.getByRole('tab', { name: '送信分' }).click();
  await page.getByRole('button', { name: /給食を一つ減らしてください/ }).click();
  await page.getByRole('link', { name: /保護者からの欠席連絡/ }).click();
  await expect(page.getByText('小山 千鶴 は作業依頼へ送信しました。')).toBeVisible();
});
