import { useState } from 'react';
import { getDateStart, toLocal } from '@/common/dates';

/** The day on which a form begins ("yyyy-MM-dd"), or an application's day, at midnight. */
export const toDayStart = (date: string) => getDateStart(toLocal(date));

/** The day on which a new form begins: it stays when midnight passes before the form is sent. */
export function useFirstDay(day: string | undefined, current: Date): Date {
  const [firstDay] = useState(() => (day ? toDayStart(day) : current));
  return firstDay;
}
