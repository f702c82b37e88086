import { shallowEqual } from '@/core/store';
import type { CalendarPage, DayInfo, MonthPage, WeekPage } from '../types';
import { getPageDay } from './pageDates';

type Keep<Item> = (next: Item, former: Item | undefined) => Item;

const keepItems =
  <Item>(keep: Keep<Item>): Keep<Item[]> =>
  (next, former) => {
    const kept = next.map((item, index) => keep(item, former?.[index]));
    return former && kept.every((item, index) => item === former[index]) ? former : kept;
  };

const keepDay: Keep<DayInfo> = (next, former) => {
  if (former?.date.getTime() !== next.date.getTime()) return next;
  // The same day, which as another object would count as a change.
  next.date = former.date;
  return shallowEqual(next, former) ? former : next;
};

/**
 * Gives back the records that a calendar has had before wherever nothing has changed in them, so that
 * new marks redraw only the days that they concern.
 */
function createKeeper<Page extends CalendarPage>(keep: Keep<Page>) {
  const known = new Map<number, Page>();
  return (page: Page) => {
    const time = getPageDay(page).getTime();
    const kept = keep(page, known.get(time));
    known.set(time, kept);
    return kept;
  };
}

export const createWeekKeeper = () => createKeeper<WeekPage>(keepItems(keepDay));
export const createMonthKeeper = () => createKeeper<MonthPage>(keepItems(keepItems(keepDay)));
