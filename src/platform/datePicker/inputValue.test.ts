import { fromInputValue, toInputValue } from './inputValue';

const date = new Date(2027, 0, 31, 8, 5, 30);

test('an input shows the local day and time', () => {
  expect(toInputValue(date, 'date')).toBe('2027-01-31');
  expect(toInputValue(date, 'time')).toBe('08:05');
});

test.each([
  ['date', '2027-02-28', new Date(2027, 1, 28, 8, 5, 30)],
  ['time', '17:40', new Date(2027, 0, 31, 17, 40)],
  ['date', '', undefined],
] as const)('a chosen %s "%s" replaces nothing else', (mode, text, expected) => {
  expect(fromInputValue(text, date, mode)).toEqual(expected);
});
