import type { TeacherAdmitItem } from './types';

const compare = (a: string, b: string) => (a < b ? -1 : a > b ? 1 : 0);

/** The latest day first, and in each day the application that was filed last. */
export function groupAndSort(items: readonly TeacherAdmitItem[]): TeacherAdmitItem[] {
  return items
    .toSorted((a, b) => compare(b.targetDate, a.targetDate) || compare(b.applyDate, a.applyDate))
    .map((item, index, sorted) => ({
      ...item,
      isFirstItemOfGroup: item.targetDate !== sorted[index - 1]?.targetDate,
    }));
}
