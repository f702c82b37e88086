import { createData } from './index.ts';

test('is the same nursery at every start and moves with the day', () => {
  const today = new Date(2026, 2, 31, 9);
  const nursery = createData(today);
  expect(createData(today)).toEqual(nursery);

  const nextYear = createData(new Date(2026, 3, 1, 9));
  expect([nursery, nextYear].map(({ institutions: [first] }) => first?.workYear)).toEqual([
    2025, 2026,
  ]);
  for (const { kids, leaves, comments } of [nursery, nextYear]) {
    expect(kids.filter(({ institutionId }) => institutionId === 301)).toHaveLength(119);
    expect(kids.some(({ classId, clubIds }) => classId && clubIds.length > 0)).toBe(true);
    expect(kids.some(({ classId, clubIds }) => !classId && clubIds.length === 0)).toBe(true);
    expect(leaves.some(({ status }) => status === 0)).toBe(true);
    expect(comments.some(({ isResponse }) => isResponse === 0)).toBe(true);
  }
});

test('knows the public holidays, those that follow from others too', () => {
  const { holidays } = createData(new Date(2026, 5, 1));
  const names = new Map(holidays.map(({ day, name }) => [day, name]));
  const expected = {
    '2026-03-20': '春分の日',
    '2026-05-06': '振替休日',
    '2026-09-22': '国民の休日',
    '2027-01-11': '成人の日',
    '2027-03-22': '振替休日',
  };
  for (const [day, name] of Object.entries(expected))
    expect([day, names.get(day)]).toEqual([day, name]);
  expect(names.has('2027-09-22')).toBe(false);
});
