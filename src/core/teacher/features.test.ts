import { Functionality } from '@/common/constant';
import { buildAllowStatus, buildPermissions, getCanDisplayMenuItemNames } from './features';
import type { AllowStatus } from './types';

const everything = buildPermissions(Object.values(Functionality).map(Number));

test.each([
  ['a switch that is on', { allowLeave: 1, allowNotice: 1 }, false, ['leave', 'notice']],
  ['a switch of another kind', { allowLeave: true, allowNotice: 0 }, false, []],
  ['the bus function alone', { allowBus: 0 }, true, ['bus']],
  ['the bus switch without the bus function', { allowBus: 1 }, false, []],
])('%s', (_, switches, isOpenBusFunc, expected) => {
  const allowStatus = buildAllowStatus(switches as AllowStatus, isOpenBusFunc);
  const menus = getCanDisplayMenuItemNames(allowStatus, everything);
  expect(menus.filter((menu) => !['kid', 'attendance', 'daycare'].includes(menu))).toEqual(
    expected,
  );
});

test('no menu shows without its permission', () => {
  const permissions = buildPermissions([Functionality['園児情報_閲覧']]);
  const allowStatus = buildAllowStatus({ allowLeave: 1 }, true);
  expect(getCanDisplayMenuItemNames(allowStatus, permissions)).toEqual(['kid']);
});
