import { act, fireEvent, screen } from '@testing-library/react-native';
import { classesSlice, store } from '@/core/store';
import { answerAlert } from '@/testing/alerts';
import { nursery, renderWithApp, settle, signIn } from '@/testing/nursery';
import { press } from '@/testing/press';
import { KidList } from './screens/KidList';

const LIST = 'GET kid/selector';

/** Signs in and chooses a class, with which all selectors then start. */
async function chooseClass() {
  await signIn();
  const kidClass = nursery.data.classes.find(({ institutionId }) => institutionId === 301);
  const kids = nursery.data.kids.filter((kid) => kid.classId === kidClass?.id && !kid.withdrawDate);
  const [first, second] = kids;
  if (!kidClass || !first || !second) throw new Error('There is no class with kids.');
  store.dispatch(classesSlice.actions.setSelected({ type: 'class', id: kidClass.id }));
  return { kidClass, kids, first, second };
}
async function open() {
  const app = await renderWithApp(<KidList />);
  await settle();
  return app;
}

test('kids are listed page by page and searched for, and a row opens the kid', async () => {
  const { kidClass, kids, first, second } = await chooseClass();
  first.birthday = '2020-06-30';
  second.birthday = '';
  const { opened } = await open();
  expect(screen.getByText(new RegExp(`合計人数：${kids.length} 人`))).toBeVisible();
  expect(screen.getByRole('button', { name: new RegExp(`${first.name} 生年月日`) })).toBeVisible();
  expect(screen.getByRole('button', { name: new RegExp(`${second.name} (?!生)`) })).toBeVisible();

  await fireEvent.changeText(screen.getByPlaceholderText(/./), ` ${second.name} `);
  await act(() => window.device.keyboard.hide());
  await settle();
  const query = { classIds: `${kidClass.id}`, trimMeaningLess: 'true', limit: '10' };
  expect(nursery.requests(LIST).map((request) => request.query)).toEqual([
    { ...query, keyword: '', page: '1' },
    { ...query, keyword: '', page: '2' },
    { ...query, keyword: second.name, page: '1' },
  ]);
  await press(new RegExp(second.name));
  expect(opened).toEqual([
    { name: 'kidDetail', params: { kidId: second.id, currentClassId: kidClass.id } },
  ]);
});

test('an institution can keep the details of its kids to itself', async () => {
  const { first } = await chooseClass();
  first.birthday = '2020-06-30';
  const institution = nursery.data.institutions.find(({ id }) => id === 301);
  if (institution) institution.hideInfZt = true;
  const { opened } = await open();
  expect(screen.queryByRole('button', { name: /生年月日/ })).toBeNull();
  await press(new RegExp(first.name));
  await answerAlert('園児の詳細情報を表示しないよう設定されています。');
  expect(opened).toEqual([]);
});
