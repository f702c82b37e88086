import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/core/store';
import { links } from '@/platform/links';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { handlePermissionStatus, useCameraPermission, usePermission } from '.';

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const { alert, permissions: answers } = window.device;

const unasked = { denied: false, unavailable: false, blocked: false, limited: false };

test('a permission that is given in part counts as given', () => {
  expect(handlePermissionStatus('limited')).toEqual({ ...unasked, granted: true, limited: true });
  expect(handlePermissionStatus('blocked')).toEqual({ ...unasked, granted: false, blocked: true });
});

test.each<{
  name: string;
  before: PermissionStatus[];
  answers?: PermissionStatus[];
  result: string;
  asks: boolean;
}>([
  { name: 'nothing', before: [], result: 'granted', asks: false },
  { name: 'given', before: ['granted', 'limited'], result: 'granted', asks: false },
  { name: 'one missing', before: ['denied', 'unavailable'], result: 'unavailable', asks: false },
  {
    name: 'now given',
    before: ['granted', 'denied'],
    answers: ['granted', 'granted'],
    result: 'granted',
    asks: true,
  },
  {
    name: 'given in part',
    before: ['denied', 'denied'],
    answers: ['granted', 'denied'],
    result: 'denied',
    asks: true,
  },
  { name: 'blocked', before: ['blocked'], result: 'denied', asks: true },
])('asks only for what can still be given: $name', async ({ before, result, asks, ...rest }) => {
  const ask = jest.spyOn(permissions, 'request');
  const names = (['location', 'approximateLocation'] as const).slice(0, before.length);
  names.forEach((name, index) => {
    answers.set(name, before[index] ?? 'denied', rest.answers?.[index]);
  });
  const { result: hook } = await renderHook(usePermission, { wrapper });

  expect(await hook.current.request(names)).toBe(result);
  expect(ask.mock.calls.length > 0).toBe(asks);
  ask.mockRestore();
});

test('the camera opens once it is allowed, and a refusal leads to the settings', async () => {
  const openSettings = jest.spyOn(links, 'openSettings');
  const openCamera = jest.fn();
  const { result } = await renderHook(useCameraPermission, { wrapper });

  answers.set('camera', 'unavailable');
  await result.current.requestPermission(openCamera);
  answers.set('camera', 'denied');
  await result.current.requestPermission(openCamera);
  expect(openCamera).not.toHaveBeenCalled();
  expect(alert.current()).toMatchObject({
    title: 'Quendolark-T',
    message: expect.stringContaining('カメラ'),
    buttons: ['キャンセル', '設定'],
  });
  alert.press('設定');
  expect(openSettings).toHaveBeenCalledTimes(1);

  answers.set('camera', 'denied', 'granted');
  await result.current.requestPermission(openCamera);
  expect(openCamera.mock.calls).toEqual([[]]);
});
