import { datetimeCompare } from '@/common/dates';
import type { CalendarEvent } from '../../types';

/** Who changed the event last, and when; an event that nobody has changed gives its creator. */
export function getLastEdit({ creator, editor }: CalendarEvent) {
  const [last] = (editor ?? []).toSorted((a, b) =>
    datetimeCompare(b.editAt ?? null, a.editAt ?? null),
  );
  return last ?? { name: creator?.teacherName, editAt: creator?.createAt };
}
