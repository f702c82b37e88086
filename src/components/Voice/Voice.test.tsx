import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { Text } from '@/components/Text';
import { langSlice, store } from '@/core/store';
import { AppLang } from '@/i18n';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { speech } from '@/platform/speech';
import { Voice } from '.';

let mockIsAndroid = false;
jest.mock('@/core/appInfo', () =>
  Object.defineProperty({ ...jest.requireActual('@/core/appInfo') }, 'isIos', {
    get: () => !mockIsAndroid,
  }),
);

const { alert, appState, permissions: answers, speech: recogniser } = window.device;
const start = jest.spyOn(speech, 'start');

function Field({ initial }: { initial: string }) {
  const [text, setText] = useState(initial);
  return (
    <>
      <Voice text={text} onTextChange={setText} onPartialTextChange={setText} />
      <Text>{`「${text}」`}</Text>
    </>
  );
}

const showFields = () =>
  render(
    <Provider store={store}>
      <Field initial="晴れ" />
      <Field initial="" />
    </Provider>,
  );

const buttons = () => screen.getAllByRole('button', { name: /音声入力|Voice input/ });
const press = (index: number) => userEvent.press(buttons()[index] ?? screen.root!);
const isListening = () => screen.queryByRole('button', { name: '音声入力を終了' }) !== null;

beforeEach(() => {
  recogniser.setAvailable(true);
  answers.set('microphone', 'granted');
  start.mockClear();
});

test('what is said follows the text, once, however the device ends', async () => {
  await showFields();
  await press(0);
  await act(() => recogniser.hear('園庭で', false));
  expect(screen.getByText('「晴れ。園庭で」')).toBeVisible();

  await act(() => recogniser.hear('園庭で遊びました'));
  await act(() => recogniser.end());
  await act(() => recogniser.fail('connection lost'));
  expect(screen.getByText('「晴れ。園庭で遊びました」')).toBeVisible();
  expect(isListening()).toBe(false);
  expect(alert.current()?.message).toContain('音声認識に誤り');
  alert.press('OK');

  await press(1);
  await act(() => recogniser.hear('お昼寝'));
  await act(() => recogniser.end());
  expect(screen.getByText('「お昼寝」')).toBeVisible();
});

test('what was heard before an error stays when the next sentence begins', async () => {
  mockIsAndroid = true;
  await showFields();
  await press(0);
  await act(() => recogniser.hear('園庭で', false));
  await act(() => recogniser.fail('connection lost'));
  await press(0);
  await act(() => recogniser.hear('遊びました'));
  expect(screen.getByText('「晴れ。園庭で。遊びました」')).toBeVisible();
  mockIsAndroid = false;
});

test('one button listens at a time, until it is pressed again or the app is left', async () => {
  await showFields();
  await press(0);
  expect(buttons()[1]).toBeDisabled();
  await press(1);
  expect(start).toHaveBeenCalledTimes(1);
  await press(0);
  expect(isListening()).toBe(false);

  await press(1);
  expect(isListening()).toBe(true);
  await act(() => appState.set('background'));
  expect(isListening()).toBe(false);
  await act(() => appState.set('active'));
});

describe('while the system asks for the microphone', () => {
  let answer: (status: PermissionStatus) => void;

  beforeEach(async () => {
    answers.set('microphone', 'denied');
    jest.spyOn(permissions, 'request').mockReturnValueOnce(
      new Promise((resolve) => {
        answer = resolve;
      }),
    );
    await showFields();
    await press(0);
    await act(() => appState.set('inactive'));
  });
  afterEach(() => act(() => appState.set('active')));

  test('the button waits, and then shows that it listens', async () => {
    await act(async () => answer('granted'));
    expect(start).toHaveBeenCalledTimes(1);
    expect(isListening()).toBe(true);
  });

  test('a refusal leads to the settings and leaves no button listening', async () => {
    await act(async () => answer('denied'));
    expect(alert.current()?.message).toContain('マイク');
    alert.press('キャンセル');
    expect(start).not.toHaveBeenCalled();
    expect(isListening()).toBe(false);
  });

  test('a screen that has closed listens no more', async () => {
    await screen.unmount();
    await act(async () => answer('granted'));
    expect(start).not.toHaveBeenCalled();
  });
});

test('listens in the language of the app', async () => {
  store.dispatch(langSlice.actions.set(AppLang.EN));
  await showFields();
  await press(0);
  expect(start.mock.calls[0]?.[0]).toBe('en-US');
  await act(() => store.dispatch(langSlice.actions.set(AppLang.JP)));
});
