import { links } from '@/platform/links';
import type { PermissionStatus } from '@/platform/permissions/types';
import { renderHookWithApp, signIn } from '@/testing/nursery';
import { useLocationPermission } from './useLocationPermission';

let mockIsIos = false;
jest.mock('@/core/appInfo', () =>
  Object.defineProperty({ ...jest.requireActual('@/core/appInfo') }, 'isIos', {
    get: () => mockIsIos,
  }),
);
const openUrl = jest.spyOn(links, 'openUrl').mockResolvedValue();
const openSettings = jest.spyOn(links, 'openSettings').mockResolvedValue();
const { alert, permissions } = window.device;

/** The answer with the title and the message of the alert that explains it. */
async function ask() {
  await signIn();
  const { result } = await renderHookWithApp(useLocationPermission);
  const isGranted = await result.current.requestPermission();
  return [isGranted, alert.current()?.title, alert.current()?.message];
}
const granted = [true, undefined, undefined];
const refusal = (title: string, part: string) => [false, title, expect.stringContaining(part)];

type Answer = [first: PermissionStatus, later?: PermissionStatus];
test.each<[Answer, Answer, unknown[]]>([
  [['granted'], ['granted'], granted],
  [['denied', 'granted'], ['denied', 'granted'], granted],
  [['denied', 'blocked'], ['denied', 'blocked'], refusal('園バス', '利用が許可されていない')],
  [['granted'], ['denied', 'granted'], refusal('Quendolark-T', '「正確な位置情報」がOFF')],
  [['unavailable'], ['unavailable'], refusal('Quendolark-T', '位置情報サービスがOFF')],
])('Android: roughly %j, precisely %j', async (coarse, fine, answer) => {
  mockIsIos = false;
  permissions.set('approximateLocation', ...coarse);
  permissions.set('location', ...fine);
  expect(await ask()).toEqual(answer);
});

test.each<[PermissionStatus, 'full' | 'reduced', unknown[]]>([
  ['granted', 'full', granted],
  ['granted', 'reduced', refusal('園バス', '「正確な位置情報」がOFF')],
  ['blocked', 'full', refusal('園バス', '利用が許可されていない')],
  ['unavailable', 'full', refusal('園バス', '位置情報サービスがOFF')],
])('iOS: %s, %s', async (status, accuracy, answer) => {
  mockIsIos = true;
  permissions.set('location', status);
  permissions.setLocationAccuracy(accuracy);
  expect(await ask()).toEqual(answer);
});

test('the way into the settings leads past the Bus screen', async () => {
  mockIsIos = true;
  permissions.set('location', 'blocked');
  await ask();
  alert.press('設定');
  expect(openUrl).toHaveBeenCalledWith('rezuvevozer://bus');
  expect(openSettings).toHaveBeenCalled();
});
