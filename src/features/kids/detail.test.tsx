import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { links } from '@/platform/links';
import { answerAlert } from '@/testing/alerts';
import { nursery, settle } from '@/testing/nursery';
import { bodies, openAs } from '@/testing/openAs';
import { findAndPress, press } from '@/testing/press';
import { Contact } from './screens/Contact';
import { KidCommunication } from './screens/KidCommunication';
import { KidDetail } from './screens/KidDetail';

const SAVE = 'PUT kid/:id';

function findKid() {
  const kid = nursery.data.kids.find(({ institutionId }) => institutionId === 301);
  if (!kid) throw new Error('The nursery has no kids.');
  kid.memo = '卵アレルギー';
  return kid;
}
const getField = () => screen.getByPlaceholderText('メモです。');

test('a note that could not be saved stays typed, and is then stored without blanks around it', async () => {
  const kid = findKid();
  // A link of another client brings the id as a text.
  await openAs('principal', <KidDetail />, { kidId: `${kid.id}` });
  await press('編集');
  await userEvent.type(getField(), 'と小麦 ');
  expect(screen.getByRole('button', { name: '作業依頼' })).toBeDisabled();
  nursery.failures.next(SAVE, { status: 500 });
  await press('保存');
  await answerAlert('内部エラー');
  expect(getField()).toHaveProp('value', '卵アレルギーと小麦 ');

  const slow = nursery.failures.next(SAVE, { hold: true });
  await findAndPress('保存');
  await waitFor(() => expect(screen.getByRole('button', { name: '戻る' })).toBeDisabled());
  slow.lift();
  expect(await screen.findByText('卵アレルギーと小麦')).toBeVisible();
  expect(bodies(SAVE).at(-1)).toEqual({ kid: { kidId: kid.id, memo: '卵アレルギーと小麦' } });

  await press('編集');
  await userEvent.clear(getField());
  await press('キャンセル');
  expect(await screen.findByText('卵アレルギーと小麦')).toBeVisible();
});

test('what a colleague has noted meanwhile stays', async () => {
  const kid = findKid();
  await openAs('principal', <KidDetail />, { kidId: kid.id });
  await press('編集');
  kid.memo = '卵アレルギー\n小麦も';
  await userEvent.type(getField(), '\n昼寝は短め');
  await press('保存');
  await settle();
  expect(kid.memo).toBe('卵アレルギー\n小麦も\n昼寝は短め');
  expect(screen.getByText(kid.memo)).toBeVisible();
});

test('a note about a kid that is gone can still be copied', async () => {
  const kid = findKid();
  await openAs('principal', <KidDetail />, { kidId: kid.id });
  await press('編集');
  await userEvent.type(getField(), 'と小麦');
  nursery.data.kids = nursery.data.kids.filter((it) => it !== kid);
  await press('保存');
  await answerAlert('データが存在しません。');
  await settle();
  expect(getField()).toHaveProp('value', '卵アレルギーと小麦');
});

test('a note whose answer was lost is known to be saved', async () => {
  const kid = findKid();
  await openAs('principal', <KidDetail />, { kidId: kid.id });
  await press('編集');
  await userEvent.type(getField(), '\n昼寝は短め');
  nursery.failures.next(SAVE, { cut: true, done: true });
  await press('保存');
  await settle();
  expect(screen.getByText('卵アレルギー\n昼寝は短め')).toBeVisible();
});

test.each([
  ['principal', 2],
  ['assistant', 1],
])('the %s sees that %d of the messages wait', async (account, count) => {
  const kid = findKid();
  const [leave] = nursery.data.leaves;
  const [comment] = nursery.data.comments;
  if (!leave || !comment) throw new Error('The parents have sent nothing.');
  const own = { institutionId: 301, kidId: kid.id };
  nursery.data.leaves = [{ ...leave, ...own, status: 0 }];
  nursery.data.comments = [{ ...comment, ...own, isResponse: 0, response: null }];
  await openAs(account, <KidDetail />, { kidId: kid.id });
  expect(screen.getByRole('button', { name: RegExp(`^保護者連絡 ${count}`) })).toBeVisible();

  const isLeader = account === 'principal';
  const edit = screen.getByRole('button', { name: '編集' });
  expect(edit).toHaveProp('accessibilityState', expect.objectContaining({ disabled: !isLeader }));
  expect(screen.queryAllByRole('button', { name: '作業依頼' })).toHaveLength(isLeader ? 1 : 0);
});

test.each([99_999_999, '5/../x'])('there is no kid "%s"', async (kidId) => {
  await openAs('principal', <KidDetail />, { kidId });
  expect(screen.getByText('園児情報')).toBeVisible();
  expect(screen.queryByRole('button', { name: '編集' })).toBeNull();
  expect(window.device.alert.current()).toBeUndefined();
});

test('a guardian can be called, also with a device that cannot', async () => {
  const kid = findKid();
  const [mother] = kid.contacts;
  if (!mother) throw new Error('The kid has no mother.');
  kid.contacts = [{ ...mother, email: '' }];
  const openUrl = jest.spyOn(links, 'openUrl').mockRejectedValue(new Error('No telephone.'));
  await openAs('principal', <Contact />, { kidId: kid.id });
  await press(/^電話番号/);
  expect(openUrl.mock.calls).toEqual([[`tel:${mother.phone}`]]);
  expect(screen.queryByRole('button', { name: /^メール/ })).toBeNull();
});

test('an institution can hide where a kid lives and how the guardians are reached', async () => {
  const kid = findKid();
  const institution = nursery.data.institutions.find(({ id }) => id === 301);
  if (institution) institution.hideInfZt = true;
  const detail = await openAs('principal', <KidDetail />, { kidId: kid.id });
  // The address and the institution's six own fields.
  expect(screen.getAllByText('*'.repeat(24))).toHaveLength(7);
  expect(screen.queryByText(kid.address1)).toBeNull();
  await detail.unmount();

  await openAs('principal', <Contact />, { kidId: kid.id });
  expect(screen.getByText(kid.contacts[0]?.name ?? '')).toBeVisible();
  expect(screen.getAllByText('*'.repeat(24))).toHaveLength(kid.contacts.length);
  expect(screen.queryByRole('button', { name: /電話/ })).toBeNull();
});

test('the history of a kid needs a right for each of its tabs', async () => {
  const kid = findKid();
  await openAs('assistant', <KidCommunication />, { kidId: kid.id });
  expect(bodies('POST leave/zt/list')).toEqual([
    {
      kidIds: [kid.id],
      sort: { property: 'leaveStartDate', value: 'desc' },
      pageIndex: 0,
      pageSize: 10,
    },
  ]);
  await userEvent.press(screen.getByRole('tab', { name: 'メッセージ' }));
  expect(await screen.findByText('この機能を利用する権限がありません。')).toBeVisible();
  expect(bodies('POST comment/zt/list')).toEqual([]);
});
