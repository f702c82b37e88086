import { procOneDayPunchData } from './dayRecords';

test('a day shows its times to the minute, and only places that are known', () => {
  const day = procOneDayPunchData({
    date: '2026-06-10',
    punchStart: '08:59:30',
    punchStartLocationLat: 35.6,
    punchStartLocationLng: 139.7,
    punchRestStart: '12:00:00',
    punchRestStartLocationLat: 0,
    punchRestStartLocationLng: 139.7,
    punchEnd: '',
  });
  expect(day).toEqual({
    date: '2026-06-10',
    1: { punchTime: '08:59', punchLocation: { latitude: 35.6, longitude: 139.7 } },
    2: { punchTime: '' },
    3: { punchTime: '12:00' },
    4: { punchTime: undefined },
  });
});
