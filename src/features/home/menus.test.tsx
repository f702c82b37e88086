import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { authSlice, menuCenterSlice, type MenuVisibility, store } from '@/core/store';
import { nursery, renderHookWithApp, renderWithApp, signIn } from '@/testing/nursery';
import { rebuildMenus } from './menuLists';
import { MenuCenter } from './screens/MenuCenter';
import { useMenuCenter } from './useMenuCenter';

/** "notice,-kid": the notices are shown, the kids hidden. */
const toMenus = (text: string): MenuVisibility[] =>
  text.split(',').map((name) => ({
    menuName: name.replace('-', ''),
    visible: !name.startsWith('-'),
  }));
const toText = (menus: MenuVisibility[] = []) =>
  menus.map(({ menuName, visible }) => (visible ? menuName : `-${menuName}`)).join(',');

const getTeacherId = () => store.getState().auth.institution?.teacherId ?? 0;
const saveOwnList = (text: string, teacherId = getTeacherId()) =>
  store.dispatch(menuCenterSlice.actions.save({ teacherId, menuList: toMenus(text) }));
const getOwnList = (id = getTeacherId()) =>
  toText(store.getState().menuCenter.find(({ teacherId }) => teacherId === id)?.menuList);

test.each([
  ['nothing changes', 'bus,leave,-kid', 'leave,bus,kid', 'bus,leave,-kid'],
  ['a menu is new', 'bus,leave,-kid', 'leave,bus,notice,kid', 'bus,leave,notice,-kid'],
  ['menus are taken away', 'bus,leave,-kid', 'leave', 'leave'],
])('when %s, the own list keeps its order', (_, own, enabled, expected) => {
  expect(toText(rebuildMenus(toMenus(own), toMenus(enabled)))).toBe(expected);
});

test('without a list of their own teachers see what they may use, in the fixed order', async () => {
  await signIn('assistant');
  const { result } = await renderHookWithApp(useMenuCenter);
  await waitFor(() =>
    expect(result.current.homeMenuNames).toEqual([
      'leave',
      'kid',
      'attendance',
      'teacherPunch',
      'menuCenter',
    ]),
  );
});

test('the own list outlives a service that does not tell the rights', async () => {
  await signIn('assistant');
  saveOwnList('kid,leave,-attendance');
  const failure = nursery.failures.every('GET teacher/zt/context', { status: 500 });
  const { result } = await renderHookWithApp(useMenuCenter);
  await waitFor(() => expect(result.current.error).toBeTruthy());
  expect(result.current.homeMenuNames).toEqual(['kid', 'leave', 'menuCenter']);
  expect(getOwnList()).toBe('kid,leave,-attendance');

  nursery.failures.lift(failure.id);
  await act(() => result.current.refetch());
  await waitFor(() => expect(getOwnList()).toBe('kid,leave,teacherPunch,-attendance'));
});

test('the rights in one institution do not touch the list of another', async () => {
  await signIn('principal');
  const { result } = await renderHookWithApp(useMenuCenter);
  await waitFor(() => expect(result.current.isKnown).toBe(true));

  const { institution } = store.getState().auth;
  if (!institution) throw new Error('Nobody is signed in.');
  saveOwnList('kid,-notice', 77);
  await act(() =>
    store.dispatch(authSlice.actions.setInstitution({ ...institution, id: 302, teacherId: 77 })),
  );
  expect(getOwnList()).toBe('kid,-notice');
  expect(result.current.homeMenuNames).toEqual(['kid', 'menuCenter']);
});

describe('in the menu centre', () => {
  const press = (name: string) => fireEvent.press(screen.getByText(name));
  const answer = (button: string) =>
    act(async () => {
      await waitFor(() => expect(window.device.alert.current()).toBeDefined());
      window.device.alert.press(button);
    });

  test('menus are hidden and shown again, and the choice counts once it is saved', async () => {
    await signIn('assistant');
    await renderWithApp(<MenuCenter />);
    await waitFor(() => press('編集'));
    await press('欠席連絡');
    await press('園児情報');
    expect(getOwnList()).toBe('');

    await press('保存');
    await answer('OK');
    expect(screen.getByText('機能一覧')).toBeTruthy();
    expect(getOwnList()).toBe('leave,attendance,teacherPunch,-kid');

    await press('編集');
    await press('園児情報');
    await press('保存');
    await answer('OK');
    expect(getOwnList()).toBe('leave,attendance,teacherPunch,kid');

    await press('編集');
    await press('リセット');
    await answer('OK');
    await press('保存');
    await answer('OK');
    expect(store.getState().menuCenter).toEqual([]);
  });

  test('nothing can be edited before the rights are there', async () => {
    await signIn('assistant');
    const held = nursery.failures.next('GET teacher/zt/context', { hold: true });
    await renderWithApp(<MenuCenter />);
    expect(screen.queryByText('編集')).toBeNull();
    held.lift();
    await waitFor(() => press('編集'));
    expect(screen.getAllByRole('checkbox')).toHaveLength(4);
  });
});
