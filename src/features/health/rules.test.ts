import { translate } from '@/i18n';
import { organizeRatioData } from './bands';
import { buildHealthRows } from './buildHealthRows';
import { isSwimmingPoolOpen } from './swimmingPool';
import type { HealthItemOption, HealthRecord, HealthSetting } from './types';

const option = (itemName: string, order: number, change: Partial<HealthItemOption> = {}) =>
  [
    itemName,
    { itemName, itemDisplayName: `${itemName}!`, hide: false, itemEnable: true, order, ...change },
  ] as const;
const options = new Map([
  option('healthItem1', 3),
  option('healthItem2', 2),
  option('healthItem3', 1, { hide: true }),
  option('healthItem4', 1, { itemEnable: false }),
  option('healthItem5', 0),
]);
const kid = { kidId: 1, name: '青木 そら' };
const build = (record: Partial<HealthRecord>) =>
  buildHealthRows([{ ...kid, ...record }], options)[0];

test.each([
  [36.9, '#5AC372', '37℃未満'],
  [37, '#FFAD57', '37℃〜'],
  [37.4, '#FFAD57', '37℃〜'],
  [37.5, '#FF7028', '37.5℃〜'],
  [0, '', '検温なし'],
  [null, '', '検温なし'],
])('%s °C has the colour "%s" and counts as %s', (temperature, color, name) => {
  const row = build({ temperature });
  expect(row?.temperatureColor).toBe(color);
  const bands = organizeRatioData(row ? [row, row] : []);
  expect(bands).toEqual([expect.objectContaining({ ratio: 2 })]);
  expect(translate('ja-jp', bands[0]?.explain ?? '')).toBe(name);
});

test('only symptoms that the institution asks for show, in its order and beside a temperature', () => {
  const symptoms = {
    healthItem1: true,
    healthItem2: true,
    healthItem3: true,
    healthItem4: true,
    healthItem5: false,
    healthItem6: true,
  };
  expect(build({ ...symptoms, temperature: 36.5 })?.displayHealthItems).toEqual([
    'healthItem2!',
    'healthItem1!',
  ]);
  expect(build({ ...symptoms, temperature: 0 })?.displayHealthItems).toEqual([]);
});

test.each([
  [0, 'LEAVE_OPTION_LEAVE'],
  [1, ''],
  [3, ''],
] as const)('of a leave contact with the content %d the row says "%s"', (leaveContent, text) => {
  expect(build({ leaveId: 5, leaveContent })?.leaveContentText).toBe(text);
});

const [CLOSED, IN_SEASON, ALWAYS] = [0, 1, 2];
test.each([
  [IN_SEASON, '07/01', '08/31', ['2026-07-01', '2026-08-31']],
  [IN_SEASON, '12/01', '02/28', []],
  [IN_SEASON, '', '08/31', []],
  [ALWAYS, null, null, ['2026-06-30', '2026-07-01', '2026-08-31', '2026-09-01']],
  [CLOSED, '07/01', '08/31', []],
])('pool %d from "%s" to "%s" is open on %j', (mode, first, last, open) => {
  const setting: HealthSetting = {
    options: [],
    swimmingPoolOpenOption: mode,
    swimmingPoolOpenDate: first,
    swimmingPoolCloseDate: last,
  };
  const days = ['2026-06-30', '2026-07-01', '2026-08-31', '2026-09-01'];
  expect(days.filter((day) => isSwimmingPoolOpen(setting, new Date(`${day}T00:00`)))).toEqual(open);
});
