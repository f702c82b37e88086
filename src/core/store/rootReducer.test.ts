import { resetStore, rootReducer } from './rootReducer';
import * as slices from './slices';

const institution = {
  id: 10,
  code: 100,
  shortName: 'ひだまり',
  type: 811,
  branch: 1,
  workYear: 2026,
  teacherId: 5,
  teacherType: 1,
};

function getLivedInState() {
  const actions = [
    slices.authSlice.actions.setToken('token'),
    slices.emailSlice.actions.set('koyama@hidamari.example'),
    slices.punchSettingSlice.actions.set({ lock: true }),
    slices.teacherPunchSettingSlice.actions.set({ lock: true }),
    slices.qkFileBoxSlice.actions.saveOrderKey({ teacherId: 5, orderKey: 'name' }),
    slices.badgeSlice.actions.setTask(4),
  ];
  return actions.reduce(rootReducer, rootReducer(undefined, { type: 'start' }));
}

test('sign-out and another institution leave what belongs to the device', () => {
  const before = getLivedInState();
  const initial = rootReducer(undefined, { type: 'start' });

  const signedOut = rootReducer(before, resetStore());
  expect(signedOut).toEqual({
    ...initial,
    email: before.email,
    punchSetting: before.punchSetting,
  });

  const moved = rootReducer(before, slices.authSlice.actions.setInstitution(institution));
  expect(moved).toEqual({
    ...signedOut,
    auth: { ...before.auth, institution },
    qkFileBox: before.qkFileBox,
  });
});

test('actions change only what they name', () => {
  const state = getLivedInState();
  const { punchSettingSlice, badgeSlice, busLocationSlice, menuCenterSlice } = slices;

  const unlocked = rootReducer(state, punchSettingSlice.actions.set({ lock: false, mute: null }));
  expect(unlocked.punchSetting).toEqual({ imgIndex: 0, mute: false, lock: false });
  expect(rootReducer(state, badgeSlice.actions.setHome({ leave: 0 })).badge).toBe(state.badge);

  const sharing = [
    busLocationSlice.actions.setLocationCondition({ meter: 5, interval: 1000 }),
    busLocationSlice.actions.setAlreadyReportedRoute(true),
    busLocationSlice.actions.setStationId(3),
    busLocationSlice.actions.stopLocation(),
  ].reduce(rootReducer, state);
  expect(sharing.busLocation).toEqual({
    ...state.busLocation,
    condition: { meter: 5, interval: 1000 },
  });

  const menu = (teacherId: number, menuName: string) =>
    menuCenterSlice.actions.save({ teacherId, menuList: [{ menuName, visible: true }] });
  const sorted = [
    menu(5, 'leave'),
    menu(6, 'bus'),
    menu(5, 'kid'),
    menuCenterSlice.actions.reset({ teacherId: 6 }),
    menuCenterSlice.actions.reset({ teacherId: 7 }),
  ].reduce(rootReducer, state);
  expect(sorted.menuCenter).toEqual([
    { teacherId: 5, menuList: [{ menuName: 'kid', visible: true }] },
  ]);
});
