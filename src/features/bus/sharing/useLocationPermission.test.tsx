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

async function ask() {
  await signIn();
  const { result } = await renderHookWithApp(useLocationPermission);
  return result.current.requestPermission();
}

type Answer = [first: PermissionStatus, later?: PermissionStatus];
/** The title and the message of the alert that explains why not. */
type Refusal = unknown[];
const none: Refusal = [undefined, undefined];
const withText = (title: string, part: string): Refusal => [title, expect.stringContaining(part)];

async function expectAnswer(refusal: Refusal) {
  expect(await ask()).toBe(refusal === none);
  const { title, message } = alert.current() ?? {};
  expect([title, message]).toEqual(refusal);
}

test.each<[Answer, Answer, Refusal]>([
  [['granted'], ['granted'], none],
  [['denied', 'granted'], ['denied', 'granted'], none],
  [['denied', 'blocked'], ['denied', 'blocked'], withText('園バス', '利用が許可されていない')],
  [['granted'], ['denied', 'granted'], withText('Quendolark-T', '「正確な位置情報」がOFF')],
  [['unavailable'], ['unavailable'], withText('Quendolark-T', '位置情報サービスがOFF')],
])('Android: roughly %j, precisely %j', async (coarse, fine, refusal) => {
  mockIsIos = false;
  permissions.set('approximateLocation', ...coarse);
  permissions.set('location', ...fine);
  await expectAnswer(refusal);
});

test.each<[PermissionStatus, 'full' | 'reduced', Refusal]>([
  ['granted', 'full', none],
  ['granted', 'reduced', withText('園バス', '「正確な位置情報」がOFF')],
  ['blocked', 'full', withText('園バス', '利用が許可されていない')],
  ['unavailable', 'full', withText('園バス', '位置情報サービスがOFF')],
])('iOS: %s, %s', async (status, accuracy, refusal) => {
  mockIsIos = true;
  permissions.set('location', status);
  permissions.setLocationAccuracy(accuracy);
  await expectAnswer(refusal);
});

test('the way into the settings leads past the Bus screen', async () => {
  mockIsIos = true;
  permissions.set('location', 'blocked');
  await ask();
  alert.press('設定');
  expect(openUrl).toHaveBeenCalledWith('rezuvevozer://bus');
  expect(openSettings).toHaveBeenCalled();
});
