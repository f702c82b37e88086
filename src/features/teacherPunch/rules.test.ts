import { getFontSizeAccordingCharCount } from './components/labelSize';
import { extractQrIdFromUrl } from './components/scan/punchCode';
import { getBgColor, getFgColor } from './dayColors';

test.each([
  ['https://nursery.example/teacher-punch/301-7', '301-7'],
  ['https://nursery.example/teacher-punch/301-7/more', '301-7'],
  ['app://host/first/a-b://other/c/d-e', 'a-b'],
  ['https://nursery.example/teacher-punch/3017', undefined],
  ['https://nursery.example/301-7', undefined],
  ['punch/301/2026-06-10', undefined],
  ['', undefined],
])('the code "%s" has the id %s', (text, id) => {
  expect(extractQrIdFromUrl(text)).toBe(id);
});

test('labels shrink with their length', () => {
  const sizes = (from: number, to: number) =>
    [5, 6, 7, 8, 9, 10].map((count) =>
      getFontSizeAccordingCharCount(
        { charCount: 4, fontSize: from },
        { charCount: 10, fontSize: to },
        count,
      ),
    );
  expect(sizes(20, 12)).toEqual([18, 17, 16, 14, 13, 12]);
  expect(sizes(24, 14)).toEqual([22, 20, 19, 17, 15, 14]);
});

test.each([
  ['a holiday on a Saturday', 6, true, false, '#FFF9C4', '#55ABE5'],
  ['a free Saturday', 6, false, false, '#EAFFFD', '#5FBE7D'],
  ['a Saturday with children', 6, false, true, 'white', '#5FBE7D'],
  ['a Sunday', 0, false, true, '#F6EEF3', '#FF6666'],
  ['a Monday', 1, false, true, 'white', undefined],
])('%s has its colours', (_, weekday, isHoliday, isEnrollDay, ground, text) => {
  const colorSetting = { eventColor: 6, weekendColor: 0, enrollColor: 5, isEnrollDay };
  const day = { weekday, isHoliday, colorSetting };
  expect([getBgColor(day), getFgColor(day)]).toEqual([ground, text]);
});
