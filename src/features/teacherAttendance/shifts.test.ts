import { mapById } from '@/core/records/staffApplications';
import { getShiftRestTimeRange, getShiftWorkTimeRange } from './shifts';

test('the times of a shift read as people write them', () => {
  const shift = { shiftId: 1, date: '2026-06-10', isCustom: false, patternId: 4 };
  const own = { customStartTime: '08:00:00', customEndTime: '15:00:00', customRestStartTime: '' };
  const times = { startTime: '07:00:00', endTime: '16:00:00', restStartTime: '11:00:00' };
  const pattern = { id: 4, institutionId: 1, name: '早番', displayShortName: '早', code: 1 };
  const patterns = mapById([{ ...pattern, ...times, restEndTime: '12:00:00', colorType: 1 }]);
  const custom = { ...shift, ...own, isCustom: true };
  expect(getShiftWorkTimeRange(shift, patterns)).toBe('07:00~16:00');
  expect(getShiftRestTimeRange(shift, patterns)).toBe('11:00~12:00');
  expect(getShiftWorkTimeRange(custom, {})).toBe('08:00~15:00');
  expect(getShiftRestTimeRange(custom, patterns)).toBe('');
  expect(getShiftWorkTimeRange(shift, {})).toBe('');
});
