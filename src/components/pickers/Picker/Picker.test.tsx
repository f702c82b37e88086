import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { langSlice, store } from '@/core/store';
import { press } from '@/testing/press';
import { renderWithApp } from '@/testing/renderWithApp';
import { turn } from '../testing';
import { Picker, type PickerHandle, type PickerProps } from '.';

const mockPlatform = { isIos: false };
jest.mock('@/core/appInfo', () =>
  Object.defineProperty({ ...jest.requireActual('@/core/appInfo') }, 'isIos', {
    get: () => mockPlatform.isIos,
  }),
);

const options = [
  { value: 1, label: 'QK_SUNDAY' },
  { value: 2, label: '父' },
  { value: 3, label: '母' },
];
const RelationPicker = (props: Partial<PickerProps<number>>) => (
  <Picker options={options} selectedValue={2} {...props} />
);
const mark = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
const getMarked = () => screen.getByRole('radio', { checked: true });

test('radio rows only move a mark until they are confirmed', async () => {
  const [onOk, onCancel] = [jest.fn(), jest.fn()];
  await renderWithApp(<RelationPicker onCancel={onCancel} onOk={onOk} />);
  await press('父');
  await mark('母');
  await mark('日曜日');
  // Neither the backdrop nor the back key closes the dialog.
  await fireEvent.press(screen.getByTestId('Overlay__backdrop', { includeHiddenElements: true }));
  await press('キャンセル');
  expect(onCancel).toHaveBeenCalledTimes(1);

  await press('父');
  expect(getMarked()).toHaveAccessibleName('父');
  await screen.rerender(<RelationPicker onCancel={onCancel} onOk={onOk} selectedValue={1} />);
  expect(getMarked()).toHaveAccessibleName('日曜日');
  await press('OK');
  expect(onOk.mock.calls).toEqual([[1]]);
  expect(screen.queryByRole('radio')).toBeNull();
});

test('the label follows the language, and opens nothing while disabled', async () => {
  const ref = createRef<PickerHandle>();
  await renderWithApp(<RelationPicker enabled={false} ref={ref} selectedValue={1} />);
  await press('日曜日');
  await act(() => ref.current?.show());
  expect(screen.queryByRole('radio')).toBeNull();

  await screen.rerender(<RelationPicker ref={ref} selectedValue={1} />);
  await act(() => ref.current?.show());
  await act(() => store.dispatch(langSlice.actions.set('en-us')));
  expect(getMarked()).toHaveAccessibleName('Sun');
  await act(() => store.dispatch(langSlice.actions.set('ja-jp')));
});

test('iOS has a wheel, which starts at the selected value', async () => {
  jest.useFakeTimers();
  mockPlatform.isIos = true;
  const onOk = jest.fn();
  await renderWithApp(<RelationPicker onOk={onOk} />);
  await press('父');
  await turn([0]);
  await press('OK');
  expect(onOk.mock.calls).toEqual([[1]]);
});
