import { CALENDAR_COLOR_MAP } from '@/common/constant';
import { colors } from '@/components/tokens';
import type { CalendarColorSetting } from '@/core/teacher';

interface DayLook {
  /** From Sunday, 0, to Saturday, 6. */
  weekday: number;
  isHoliday: boolean;
  /** Missing until the teacher's context has been loaded. */
  colorSetting: CalendarColorSetting | undefined;
}

const SUNDAY = 0;
const SATURDAY = 6;

/** The ground of a day in a table. */
export function getBgColor({ weekday, isHoliday, colorSetting }: DayLook): string {
  if (isHoliday) return '#FFF9C4';
  if (weekday === SATURDAY && colorSetting?.isEnrollDay === false) return '#EAFFFD';
  return weekday === SUNDAY ? '#F6EEF3' : colors.background.primary;
}

/** The colour of its text; nothing for that of the table. */
export function getFgColor({ weekday, isHoliday, colorSetting }: DayLook): string | undefined {
  if (!colorSetting) return undefined;
  const { eventColor, enrollColor, weekendColor } = colorSetting;
  if (isHoliday) return CALENDAR_COLOR_MAP[eventColor];
  if (weekday === SATURDAY) return CALENDAR_COLOR_MAP[enrollColor];
  return weekday === SUNDAY ? CALENDAR_COLOR_MAP[weekendColor] : undefined;
}
