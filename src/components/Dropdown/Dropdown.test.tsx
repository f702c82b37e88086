import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/core/store';
import { Dropdown, HeaderOperation, type DropdownItem } from '.';
import { placePanel } from './placement';

const show = (element: React.ReactElement) =>
  render(element, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
const press = (role: string, name: string) => fireEvent.press(screen.getByRole(role, { name }));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());

test('a choice closes the menu first, then acts, and stays until the list is a new one', async () => {
  const onItemPress = jest.fn();
  const onDelete = jest.fn();
  const list: DropdownItem[] = [
    { label: '新しい順' },
    { label: '古い順' },
    { key: 'delete', label: '全削除', onPress: onDelete },
  ];
  await show(<Dropdown data={list} onItemPress={onItemPress} />);

  await press('button', '新しい順');
  expect(screen.getByRole('radio', { name: '新しい順', checked: true })).toBeVisible();
  expect(screen.getAllByRole('radio', { checked: false })).toHaveLength(2);
  await press('radio', '古い順');
  expect(screen.queryByRole('radio')).toBeNull();
  await wait(199);
  expect(onItemPress).not.toHaveBeenCalled();
  await wait(1);
  expect(onItemPress).toHaveBeenCalledWith(list[1], 1);

  // Until then the button is deaf to an impatient second press.
  await wait(300);
  await press('button', '古い順');
  await press('radio', '全削除');
  await wait(500);
  expect(onDelete).toHaveBeenCalledTimes(1);
  expect(onItemPress).toHaveBeenCalledTimes(1);

  await screen.rerender(<Dropdown data={[...list]} />);
  expect(screen.getByRole('button', { name: '新しい順' })).toBeVisible();
});

test('the actions of a header: none, a button, or a menu', async () => {
  const onPress = jest.fn();
  const edit = { label: '編集', onPress };
  await show(<HeaderOperation config={[{ ...edit, isHide: true }]} />);
  expect(screen.queryByRole('button')).toBeNull();

  await screen.rerender(<HeaderOperation config={[edit, { ...edit, isHide: true }]} />);
  await press('button', '編集');
  expect(onPress).toHaveBeenCalledTimes(1);

  await screen.rerender(<HeaderOperation config={[edit, { label: '削除', onPress }]} />);
  await fireEvent.press(screen.getByRole('button'));
  await press('menuitem', '削除');
  await wait(200);
  expect(onPress).toHaveBeenCalledTimes(2);
});

test.each([
  ['below, from the left edge', { x: 100, y: 200 }, { top: 240, bottom: 0, left: 100, width: 300 }],
  ['above, from the right edge', { x: 300, y: 500 }, { top: 0, height: 500, left: 0, width: 360 }],
  ['below, at the very middle', { x: 200, y: 400 }, { top: 440, bottom: 0, left: 200, width: 200 }],
  ['at the edge of a window that has shrunk', { x: 700, y: 0 }, { top: 40, left: 0, width: 400 }],
])('the menu opens %s', (_, corner, room) => {
  const anchor = { ...corner, width: 60, height: 40 };
  expect(placePanel(anchor, { width: 400, height: 800 }).room).toMatchObject(room);
});
