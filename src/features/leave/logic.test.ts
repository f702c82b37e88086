import { BusLimit } from '@/common/constant/buses';
import { ByBusStatus, BusTag, LeaveContent, type LeaveRecord } from '@/core/records/leave';
import { buildSaveBody } from './buildSaveBody';
import { buildDayMarks } from './components/calendarDots';
import { computeBusList } from './computeBusList';
import { createLeaveForm, leaveReducer } from './leaveReducer';
import { getDayRange } from './leaveTexts';

test.each([
  ['2026-06-10T00:00:00', '2026-06-10T23:59:59', '06/10'],
  ['2026-06-10T00:00:00', '2026-06-11T00:00:00', '06/10~06/11'],
  ['2026-06-30T00:00:00', '2026-07-02T23:59:59', '06/30~07/02'],
])('from %s to %s: %s', (start, end, expected) => {
  expect(getDayRange(start, end)).toBe(expected);
});

test('a kid decides about the rides that its buses have now', () => {
  const stored = [
    {
      busId: 1,
      busName: '古い名前',
      byBusList: [
        { tag: BusTag.Go, isByBus: ByBusStatus.Take },
        { tag: BusTag.Leave, isByBus: ByBusStatus.NotTake },
      ],
    },
    { busId: 9, busName: '前のバス', byBusList: [{ tag: BusTag.Go, isByBus: ByBusStatus.Take }] },
  ];
  const buses = [
    { id: 1, name: 'うさぎバス', busLimit: BusLimit.Leave },
    { id: 2, name: 'ぞうバス', busLimit: BusLimit.GoAndLeave },
    { id: 3, name: '休みのバス', busLimit: 7 as BusLimit },
  ];
  expect(computeBusList(stored, buses)).toEqual([
    { busId: 1, busName: 'うさぎバス', byBusList: [{ tag: 2, isByBus: 0 }] },
    { busId: 2, busName: 'ぞうバス', byBusList: [{ tag: 1 }, { tag: 2 }] },
    { busId: 3, busName: '休みのバス', byBusList: [] },
  ]);
  expect(computeBusList(stored, [])).toEqual([]);
});

test('a day of the calendar bears the marks of both kinds', () => {
  const confirmedDates = ['2026-06-09', '2026-06-10'];
  const marks = buildDayMarks({ confirmedDates, unconfirmedDates: ['2026-06-10', '2026-06-11'] });
  expect(Object.fromEntries(marks)).toEqual({
    '2026-06-09': { isConfirmed: true },
    '2026-06-10': { isConfirmed: true, isUnconfirmed: true },
    '2026-06-11': { isUnconfirmed: true },
  });
});

const day = (date: number) => new Date(2026, 5, date, 8, 30);

test('the last day never lies before the first, and whole days are sent', () => {
  let form = createLeaveForm(day(10));
  const choose = (type: 'startDate' | 'endDate', date: Date) => {
    form = leaveReducer(form, { type: 'showDatePicker', payload: type });
    form = leaveReducer(form, { type: 'confirmDatePicker', payload: date });
    return [form.selected.startDate.getDate(), form.selected.endDate.getDate()];
  };
  expect(choose('startDate', day(12))).toEqual([12, 12]);
  expect(choose('endDate', day(15))).toEqual([12, 15]);
  expect(choose('endDate', day(11))).toEqual([12, 12]);
  expect(buildSaveBody(form.selected, { institutionId: 1, userName: '' })).toMatchObject({
    leaveStartDate: '2026-06-11T15:00:00.000Z',
    leaveEndDate: '2026-06-12T14:59:59.000Z',
  });
});

test('a reason is ready when the content becomes an absence, and only then sent', () => {
  const reasons = [
    { code: 0, reason: '発熱', enable: true },
    { code: 4, reason: '家庭の都合', enable: true },
  ];
  const late = {
    kidId: 1,
    kidName: '青木 そら',
    content: LeaveContent.Leave_Option_Delay,
    reason: null,
    leaveStartDate: day(10).toISOString(),
    leaveEndDate: day(10).toISOString(),
  } as LeaveRecord;
  const actions: Parameters<typeof leaveReducer>[1][] = [
    { type: 'initReasonList', payload: reasons },
    { type: 'initLeaveDetail', payload: late },
  ];
  const send = ({ selected }: ReturnType<typeof createLeaveForm>) =>
    buildSaveBody(selected, { institutionId: 1, userName: '' }).reason;
  for (const order of [actions, actions.toReversed()]) {
    const form = order.reduce(
      (state, action) => leaveReducer(state, action),
      createLeaveForm(day(10)),
    );
    expect(send(form)).toBeUndefined();
    const payload = LeaveContent.Leave_Option_Leave;
    expect(send(leaveReducer(form, { type: 'setContent', payload }))).toBe(0);
  }
});
