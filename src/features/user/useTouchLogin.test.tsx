import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { sleep } from '@/common/async';
import { Switch } from '@/components/Switch';
import { biometricsLoginSlice, getBiometricCredential, store } from '@/core/store';
import { secureStorage } from '@/platform/secureStorage';
import { findAlert } from '@/testing/alerts';
import { nursery, renderWithApp, settle, signIn } from '@/testing/nursery';
import { findAndPress } from '@/testing/press';
import { useTouchLogin } from './useTouchLogin';

const CHECK = 'POST punchmanage/checkisuser';
const credential = { touchIdEmail: 'principal@hidamari.example', touchIdPassword: 'hidamari1' };

function Setting() {
  const { biometricsOption, switchBiometricsOption, passwordConfirm } = useTouchLogin();
  return (
    <>
      <Switch value={biometricsOption} onValueChange={switchBiometricsOption} />
      {passwordConfirm}
    </>
  );
}

const getSwitch = () => screen.getByTestId('Switch');

async function openSetting() {
  await signIn();
  await renderWithApp(<Setting />);
}

async function turnOn(password: string) {
  await fireEvent(getSwitch(), 'valueChange', true);
  await userEvent.paste(screen.getByPlaceholderText('パスワード'), password);
  await findAndPress('OK');
}

test('password and finger turn it on, and a confirmed press turns it off', async () => {
  await openSetting();
  await turnOn('wrong');
  expect((await findAlert()).message).toBe('パスワードを正しく入力してください。');
  await act(() => window.device.alert.press('OK'));

  window.device.biometrics.answer('passed');
  await userEvent.paste(screen.getByPlaceholderText('パスワード'), 'hidamari1');
  await findAndPress('OK');
  expect((await findAlert()).title).toBe('登録パスワードの確認');
  expect(await getBiometricCredential()).toEqual(credential);
  await act(() => window.device.alert.press('OK'));

  for (const [button, isOn] of [
    ['キャンセル', true],
    ['OK', false],
  ] as const) {
    await fireEvent(getSwitch(), 'valueChange', false);
    await findAlert();
    await act(() => window.device.alert.press(button));
    expect(getSwitch()).toHaveProp('value', isOn);
    expect(store.getState().biometricsLogin.isOpened).toBe(isOn);
  }
  expect(await getBiometricCredential()).toBeNull();
});

test.each([
  ['canceled', undefined],
  ['unavailable', ['キャンセル', '設定']],
  ['failed', ['OK']],
] as const)('after a prompt that ended with "%s" it stays off', async (outcome, buttons) => {
  await openSetting();
  window.device.biometrics.answer(outcome);
  await turnOn('hidamari1');
  await waitFor(() => expect(getSwitch()).toHaveProp('value', false));
  // On iOS an alert waits for a moment.
  await act(() => sleep(150));
  expect(window.device.alert.current()?.buttons).toEqual(buttons);
  expect(store.getState().biometricsLogin.isOpened).toBe(false);
});

test.each([
  ['right', {}],
  ['failed', { status: 500 }],
])('after cancel, a late answer changes and tells nothing: the check has %s', async (_, answer) => {
  await openSetting();
  window.device.biometrics.answer('passed');
  const slow = nursery.failures.next(CHECK, { hold: true, ...answer });
  await turnOn('hidamari1');
  await findAndPress('キャンセル');
  slow.lift();
  await settle();
  await act(() => sleep(150));
  expect(window.device.alert.current()).toBeUndefined();
  expect(getSwitch()).toHaveProp('value', false);
  expect(store.getState().biometricsLogin.isOpened).toBe(false);
});

test('whoever has cancelled a slow check begins the next one at once', async () => {
  await openSetting();
  window.device.biometrics.answer('passed');
  const slow = nursery.failures.next(CHECK, { hold: true });
  await turnOn('wrong');
  await findAndPress('キャンセル');
  await turnOn('hidamari1');
  expect((await findAlert()).title).toBe('登録パスワードの確認');
  slow.lift();
});

test('it stays off when the device does not keep the password', async () => {
  jest.spyOn(secureStorage, 'set').mockRejectedValueOnce(new Error('The key store is full.'));
  await openSetting();
  window.device.biometrics.answer('passed');
  await turnOn('hidamari1');
  expect((await findAlert()).message).toContain('生体認証に失敗しました');
  expect(getSwitch()).toHaveProp('value', false);
  expect(store.getState().biometricsLogin).toEqual(biometricsLoginSlice.getInitialState());
});
