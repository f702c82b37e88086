import { createData } from './index.ts';

/** A whole week, and the days on which a year or a work year turns. */
const days = [
  ...Array.from({ length: 7 }, (_, index) => new Date(2026, 5, 7 + index, 9)),
  new Date(2026, 2, 31, 23, 59),
  new Date(2026, 3, 1),
  new Date(2026, 11, 31, 9),
  new Date(2027, 0, 1, 0, 5),
  new Date(2028, 1, 29, 9),
];

test.each(days)('on %s as much waits as on any other day', (today) => {
  const data = createData(today);
  const own = <T extends { institutionId: number }>(records: T[]) =>
    records.filter(({ institutionId }) => institutionId === 301);
  expect(own(data.kids)).toHaveLength(119);
  expect(own(data.leaves).filter(({ status }) => status === 0)).toHaveLength(8);
  expect(own(data.comments).filter(({ isResponse }) => isResponse === 0)).toHaveLength(3);

  const now = today.toISOString();
  const sent = [...data.leaves, ...data.comments].map(({ sendTime }) => sendTime);
  expect(sent.filter((time) => time > now)).toEqual([]);
  expect(data.classRecords.length).toBeGreaterThan(2000);
});

test('is the same at every start, whatever was changed before a list is first read', () => {
  const today = new Date(2026, 5, 10, 9);
  const [data, changed] = [createData(today), createData(today)];
  expect(createData(today)).toEqual(data);
  changed.kids.length = 0;
  expect(changed.leaves).toEqual(data.leaves);
});

test('a large nursery has 600 children and 2,000 files, all of them its own', () => {
  const { kids, fileBox } = createData(new Date(2026, 5, 10), 'large');
  expect(kids.filter(({ institutionId }) => institutionId === 301).length).toBeGreaterThan(599);
  expect(fileBox.files.length).toBeGreaterThan(2000);
  expect(new Set(fileBox.files.map(({ id }) => id)).size).toBe(fileBox.files.length);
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
