import { act, screen, userEvent, within } from '@testing-library/react-native';
import { classesSlice, contactBookSlice, store } from '@/core/store';
import { nursery, renderWithApp, settle, signIn } from '@/testing/nursery';
import { bodies, openAs } from '@/testing/openAs';
import { findAndPress, press } from '@/testing/press';
import { ContactBook } from './screens/ContactBook';
import { pagesOf } from './testing';

const PARENTS = 'POST record/parent/list/v2';
const TEACHERS = 'POST record/teacher/list/v2';
const day = '2026-06-10';

const classWith = (name: string) => nursery.data.classes.find((it) => it.name === name)?.id ?? 0;
const openTeachers = async () => {
  await userEvent.press(screen.getByRole('tab', { name: '先生欄' }));
  await settle();
};
async function filter(former: string, status: string) {
  await findAndPress(former);
  await userEvent.press(await screen.findByRole('radio', { name: status }));
  await screen.findByRole('button', { name: status });
  await act(() => new Promise((resolve) => setTimeout(resolve, 250)));
  await settle();
}

test('a visit begins today, with the class that was last chosen, however late the grades are known', async () => {
  const classId = classWith('うさぎ組');
  await signIn();
  store.dispatch(classesSlice.actions.setSelected({ type: 'class', id: classId }));
  store.dispatch(contactBookSlice.actions.setSelectedDate(new Date(2026, 5, 1)));
  // With this one, the selector would find something to choose before it knows the grades.
  nursery.data.grades = nursery.data.grades.filter(({ age }) => age !== 4);
  const grades = nursery.failures.next('GET contact-book/zt/grade-setting', { hold: true });
  await renderWithApp(<ContactBook />);
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(bodies(PARENTS)).toEqual([]);
  grades.lift();
  await settle();
  expect(bodies(PARENTS)).toEqual([{ day, classIds: [classId] }]);
  expect(screen.getByText('2026/06/10（水）')).toBeVisible();

  await findAndPress(/^クラス/);
  await screen.findByRole('radio', { name: 'ひよこ組' });
  expect(screen.queryByRole('radio', { name: 'ぞう組' })).toBeNull();
  await userEvent.press(screen.getByRole('radio', { name: '全て' }));
  await settle();
  const { classIds } = bodies(PARENTS).at(-1) as { classIds: number[] };
  expect(classIds).toEqual(expect.arrayContaining([classId, classWith('ひよこ組')]));
  expect(classIds).not.toContain(classWith('ぞう組'));
});

test('each tab has a status of its own, and drafts that nobody scheduled go out together', async () => {
  const { opened } = await openAs('principal', <ContactBook />);
  await openTeachers();
  await filter('全て', '作成中');
  await userEvent.press(screen.getByRole('tab', { name: '家庭欄' }));
  expect(screen.getByRole('button', { name: '全て' })).toBeVisible();
  await filter('全て', '提出済');
  expect(bodies(TEACHERS).map((body) => (body as { status?: number }).status)).toEqual([
    undefined,
    2,
  ]);
  expect(bodies(PARENTS).at(-1)).toMatchObject({ status: 2 });

  await openTeachers();
  await press('一括公開');
  const waiting = pagesOf(day).filter(({ isDraft, publicTime }) => isDraft && !publicTime);
  const { name, params } = opened[0] ?? {};
  expect(name).toBe('contactBookBatchPublic');
  const { kidRecords } = params as { kidRecords: { record: { recordId: number } }[] };
  expect(kidRecords.map(({ record }) => record.recordId)).toEqual(waiting.map(({ id }) => id));
});

test('a kid without a page gets one from who may write', async () => {
  nursery.data.contactBookPages = [];
  const { opened } = await openAs('principal', <ContactBook />);
  await openTeachers();
  const [first] = screen.getAllByRole('button', { name: '新規' });
  if (first) await userEvent.press(first);
  expect(opened).toMatchObject([{ name: 'contactBookUpsert', params: { action: 'create', day } }]);
  expect(screen.getByRole('button', { name: '一括公開' })).toBeDisabled();
});

test('who may only read sees that there is no page', async () => {
  nursery.data.contactBookPages = [];
  for (const teacher of nursery.data.teachers)
    teacher.functionalityIds = teacher.functionalityIds.filter((id) => id !== 11_902);
  await openAs('teacher', <ContactBook />);
  await openTeachers();
  expect(screen.getAllByText('未作成')[0]).toBeVisible();
  expect(screen.queryByRole('button', { name: /新規|一括公開/ })).toBeNull();
});

test('a card tells of the leave contact and of the hour at which it goes out, and opens the page', async () => {
  const { opened } = await openAs('principal', <ContactBook />);
  await openTeachers();
  const scheduled = pagesOf(day).find(({ publicTime }) => publicTime);
  const kid = nursery.data.kids.find(({ id }) => id === scheduled?.kidId);
  const card = screen.getByRole('button', { name: new RegExp(kid?.name ?? '') });
  for (const text of ['（遅刻）', '予約公開時刻 17:00'])
    expect(within(card).getByText(text)).toBeVisible();
  await userEvent.press(card);
  expect(opened).toEqual([{ name: 'contactBookDetail', params: { kidId: kid?.id, type: 2, day } }]);
});

test('only kids who belong to the nursery in the month are listed, where the teacher wants it so', async () => {
  const kid = nursery.data.kids.find(({ classId }) => classId === classWith('ひよこ組'));
  if (!kid) throw new Error('The class is empty.');
  kid.enrollmentDate = '2026-07-01';
  const { unmount } = await openAs('principal', <ContactBook />);
  expect(screen.getByText(kid.name)).toBeVisible();
  await unmount();
  nursery.data.teacherOptions[`${nursery.data.teachers[0]?.id}/contactBook.display.setting`] =
    JSON.stringify({
      onlyShowInSchoolThisMonthKid: true,
    });
  await renderWithApp(<ContactBook />);
  await settle();
  expect(screen.queryByText(kid.name)).toBeNull();
});

test.each([
  ['settings', ['contact-book/zt/grade-setting', 'contact-book/zt/item/list', 'grade-item/list']],
  ['classes', ['getGradesAndCourseTypes/:all{true|false}/:grades{true|false}']],
])('after a lost connection one press loads the list with all its %s', async (_, paths) => {
  const [kid] = nursery.data.kids;
  const lost = paths.map((path) => nursery.failures.every(`GET ${path}`, { cut: true }));
  await openAs('principal', <ContactBook />);
  for (const failure of lost) failure.lift();
  await press('再読み込み');
  await settle();
  expect(bodies(PARENTS)).toHaveLength(1);
  expect(screen.getByText(kid?.name ?? '')).toBeVisible();
});
