import { dateFormat, getWeek } from '@/common/dates';
import type { useTranslate } from '@/i18n';

/** "2026/06/10 水". A component hands over the time, for it would otherwise keep the first day. */
export const getTodayFormatStr = (translate: ReturnType<typeof useTranslate>, now = Date.now()) =>
  `${dateFormat(now, 'yyyy/MM/dd')} ${translate(getWeek(now)?.nameAliasKey)}`;
