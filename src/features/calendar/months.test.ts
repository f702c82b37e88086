import { getDateStr } from '@/common/dates';
import { showMonth } from './months';

test('the days whose events are asked for move when the month on show is two months away', () => {
  let shown = showMonth(new Date(2025, 5, 15));
  const turnTo = (year: number, month: number) => {
    shown = showMonth(new Date(year, month - 1, 30), shown);
    return `${getDateStr(shown.month)}: ${getDateStr(shown.firstDay)} ${getDateStr(shown.lastDay)}`;
  };
  const aroundJune = '2025-04-27 2025-08-09';
  expect(turnTo(2025, 7)).toBe(`2025-07-01: ${aroundJune}`);
  expect(turnTo(2025, 5)).toBe(`2025-05-01: ${aroundJune}`);
  expect(turnTo(2025, 8)).toBe('2025-08-01: 2025-06-29 2025-10-11');
  expect(turnTo(2026, 1)).toBe('2026-01-01: 2025-11-30 2026-03-14');
});
