import { act, renderHook } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { PunchEntryMode } from '@/common/constant';
import { defaultPunchDisplaySetting } from '@/core/teacher';
import { mergeStyleSheet, useResponsiveStyles } from '@/features/station';
import { getColumnCount } from './components/kiosk/PunchManualKids';
import { filterRecords, kidNotInSchoolThisMonth } from './components/records/filterRecords';
import type { PunchRecordRow } from './types';

test.each([
  ['enrolled on the last day', { enrollmentDate: '2026-06-30' }, false],
  ['enrolled the day after', { enrollmentDate: '2026-07-01' }, true],
  [
    'withdrawn on the first day',
    { enrollmentDate: '2024-04-01', withdrawDate: '2026-06-01' },
    false,
  ],
  ['graduated the day before', { enrollmentDate: '2024-04-01', graduateDate: '2026-05-31' }, true],
  ['never enrolled', { enrollmentDate: null }, true],
])('a kid that was %s in June', (_, kid, isAway) => {
  expect(kidNotInSchoolThisMonth(kid, 2026, 6)).toBe(isAway);
});

const row = { classType: 1, gender: 0, enrollmentDate: '2024-04-01' };
const rows: PunchRecordRow[] = [
  { ...row, kidId: 1, name: 'away', withdrawDate: '2026-05-31' },
  { ...row, kidId: 2, name: 'nothing', goSchoolPunchTime: '' },
  { ...row, kidId: 3, name: 'applied', hasApply: true },
  { ...row, kidId: 4, name: 'there', goSchoolPunchTime: '08:15:30' },
  { ...row, kidId: 5, name: 'only gone', leaveSchoolPunchTime: '16:00' },
];
const usual = defaultPunchDisplaySetting;
test.each([
  [undefined, PunchEntryMode.All, [1, 2, 3, 4, 5]],
  [usual, PunchEntryMode.All, [2, 3, 4, 5]],
  [usual, PunchEntryMode.UnGoSchool, [2, 3, 5]],
  [usual, PunchEntryMode.UnLeaveSchool, [2, 3, 4]],
  [{ ...usual, onlyApplyKid: true }, PunchEntryMode.All, [3, 4, 5]],
])('the records show those whom the settings and the filter leave: %#', (setting, status, ids) => {
  const shown = filterRecords(rows, { setting, status, date: new Date('2026-06-10T00:00') });
  expect(shown.map(({ kidId }) => kidId)).toEqual(ids);
});

test('a station takes the styles and columns of the width that the window has now', async () => {
  const normal = { card: { padding: 8, margin: 4 }, title: { fontSize: 16 } };
  const large = mergeStyleSheet([normal, null, { card: { padding: 20 } }]);
  const { result } = await renderHook(() => useResponsiveStyles({ normal, large }));
  const look = async (width: number) => {
    const window = { width, height: 900, scale: 2, fontScale: 1 };
    await act(async () => Dimensions.set({ window, screen: window }));
    return [result.current.card, getColumnCount(width)];
  };
  expect(await look(300)).toEqual([{ padding: 8, margin: 4 }, 1]);
  expect(await look(480)).toEqual([{ padding: 8, margin: 4 }, 1]);
  expect(await look(767)).toEqual([{ padding: 8, margin: 4 }, 2]);
  expect(await look(768)).toEqual([{ padding: 20, margin: 4 }, 2]);
  expect(await look(1366)).toEqual([{ padding: 20, margin: 4 }, 3]);
  expect(large.title).toEqual({ fontSize: 16 });
});
