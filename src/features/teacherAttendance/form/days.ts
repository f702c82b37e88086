import { getDateStart, toLocal } from '@/common/dates';

/** The day on which a form begins ("yyyy-MM-dd"), or an application's day, at midnight. */
export const toDayStart = (date: string) => getDateStart(toLocal(date));
