import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/core/store';
import { i18nKeys } from '@/i18n';
import { press } from '@/testing/press';
import { AlertModal, useAlert, useConfirm } from '.';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const { alert: box } = window.device;

test('an alert is translated, and a message of the server shows as it is', async () => {
  const { result } = await renderHook(useAlert, { wrapper });
  result.current({ message: '定員を超えています。' });
  expect(box.current()).toMatchObject({
    title: 'Quendolark-T',
    message: '定員を超えています。',
    buttons: ['OK'],
  });
  box.press('OK');
});

test('a question goes on with OK only', async () => {
  const onOk = jest.fn();
  const { result } = await renderHook(() => useConfirm(i18nKeys.QK_BACK), { wrapper });

  result.current(onOk);
  expect(box.current()).toMatchObject({ title: '戻る', buttons: ['キャンセル', 'OK'] });
  box.press('キャンセル');
  expect(onOk).not.toHaveBeenCalled();

  result.current(onOk, '削除しますか？');
  expect(box.current()?.message).toBe('削除しますか？');
  box.press('OK');
  expect(onOk.mock.calls).toEqual([[]]);
});

test('a closed screen asks nothing, and the buttons of its last alert do nothing', async () => {
  const onOk = jest.fn();
  const { result, unmount } = await renderHook(() => useConfirm(), { wrapper });
  result.current(onOk);
  await unmount();
  box.press('OK');
  expect(onOk).not.toHaveBeenCalled();

  result.current(onOk);
  expect(box.current()).toBeUndefined();
});

test('only its buttons close a dialog, and none while it is busy', async () => {
  const setShowModal = jest.fn();
  const dialog = { showModal: true, setShowModal };
  await render(<AlertModal {...dialog} loading />, { wrapper });
  await fireEvent.press(screen.getByTestId('Overlay__backdrop'));
  await press('キャンセル');
  await press('OK');
  expect(setShowModal).not.toHaveBeenCalled();

  await screen.rerender(<AlertModal {...dialog} showOk={false} />);
  expect(screen.queryByRole('button', { name: 'OK' })).toBeNull();
  await press('キャンセル');
  expect(setShowModal.mock.calls).toEqual([[false]]);
});
