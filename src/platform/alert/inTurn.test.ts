import { inTurn } from './inTurn';
import type { ShowAlert } from './types';

const { appState } = window.device;
const settle = () => new Promise((resolve) => setTimeout(resolve));

/** The system's single box: the next one closes it, and in the background it never comes up. */
function createSystemBox() {
  let box: Parameters<ShowAlert> | undefined;
  let isHidden = false;
  const close = () => {
    const [, , , options] = box ?? [];
    box = undefined;
    options?.onDismiss?.();
  };
  const show: ShowAlert = (...next) => {
    close();
    if (!isHidden) box = next;
  };
  return {
    show,
    close,
    title: () => box?.[0],
    async press() {
      const [, , buttons] = box ?? [];
      box = undefined;
      buttons?.at(-1)?.onPress?.();
      await settle();
    },
    setState(state: 'active' | 'background') {
      isHidden = state === 'background';
      appState.set(state);
    },
  };
}

test('each box waits for the answer to the one before', async () => {
  const box = createSystemBox();
  const alert = inTurn(box.show);
  const onOk = jest.fn(() => alert('送信しました'));
  const onDismiss = jest.fn();
  alert('送信しますか？', undefined, [{ text: 'キャンセル' }, { text: 'OK', onPress: onOk }]);
  alert('通信エラー', undefined, undefined, { cancelable: true, onDismiss });
  await settle();

  expect(box.title()).toBe('送信しますか？');
  await box.press();
  expect(onOk).toHaveBeenCalledTimes(1);
  expect(box.title()).toBe('通信エラー');
  box.close();
  await settle();
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(box.title()).toBe('送信しました');
});

test('no box is lost while the app is in the background', async () => {
  const box = createSystemBox();
  const alert = inTurn(box.show);
  const onDismiss = jest.fn();
  box.setState('background');
  alert('アップロード完了', undefined, undefined, { onDismiss });
  alert('通信エラー');
  await settle();
  expect(box.title()).toBeUndefined();

  box.setState('active');
  expect(box.title()).toBe('アップロード完了');
  box.setState('background');
  box.setState('active');
  expect(box.title()).toBe('アップロード完了');
  expect(onDismiss).not.toHaveBeenCalled();
  await box.press();
  expect(box.title()).toBe('通信エラー');
  await box.press();
});
