import { alert } from '.';
import { dismiss, line, pressButton } from './standIn';

const { device } = window;

test('alerts wait for each other, and each button counts once', () => {
  const onOk = jest.fn();
  alert('園児を削除しますか？', '元に戻せません。', [
    { text: 'キャンセル', style: 'cancel' },
    { text: 'OK', onPress: onOk },
  ]);
  alert('通信エラー');
  const first = line.first();
  if (!first) throw new Error('No alert shows.');

  expect(device.alert.current()).toMatchObject({
    title: '園児を削除しますか？',
    buttons: ['キャンセル', 'OK'],
  });
  device.alert.press('OK');
  for (const button of first.buttons) pressButton(first, button);
  expect(onOk).toHaveBeenCalledTimes(1);
  expect(device.alert.current()).toMatchObject({ title: '通信エラー', buttons: ['OK'] });
  expect(() => device.alert.press('キャンセル')).toThrow('キャンセル');

  device.alert.press('OK');
  expect(device.alert.current()).toBeUndefined();
});

test('only a cancelable alert can be closed without a button', () => {
  const onDismiss = jest.fn();
  alert('保存しました', undefined, undefined, { onDismiss });
  const closeFirst = () => {
    const open = line.first();
    if (open) dismiss(open);
  };
  closeFirst();
  expect(device.alert.current()).toBeDefined();
  device.alert.press('OK');
  expect(onDismiss).not.toHaveBeenCalled();

  alert('お知らせ', undefined, undefined, { cancelable: true, onDismiss });
  closeFirst();
  expect(device.alert.current()).toBeUndefined();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});
