import { DaycareType } from '@/common/constant';
import { i18nKeys } from '@/i18n';
import type { ApplyGroup, Flag } from '../../../types';

/** Of a child who comes and goes with the others; the words are the same in every language. */
const STANDARD_ARRIVAL = '標準登園時間';
const STANDARD_LEAVING = '標準降園時間';

interface Ends {
  /** The window ends when the nursery's day begins. */
  endsWithArrival?: Flag;
  /** The window begins when the nursery's day ends. */
  beginsWithLeaving?: Flag;
}

/** The first window, such as "07:30~標準登園時間"; only this one is offered. */
function getWindowText(
  windows: string[] | null | undefined,
  { endsWithArrival, beginsWithLeaving }: Ends,
) {
  const [from, to] = windows?.[0]?.split(',') ?? [];
  if (from === undefined) return '';
  return `${beginsWithLeaving ? STANDARD_LEAVING : from}~${endsWithArrival ? STANDARD_ARRIVAL : (to ?? '')}`;
}

/** When the children of a day care can be brought and fetched, under the text keys of their labels. */
export function getTimeWindows({ daycareType, detail }: ApplyGroup) {
  const type = daycareType ?? 0;
  const isHoliday = type === DaycareType.HolidayDaycare;
  return [
    {
      label: i18nKeys.APPLY_MANAGEMENT_APPLY_GO_SCHOOL_LABEL,
      isOffered: DaycareType.hasMorningDaycare(type),
      text: getWindowText(detail.goSchoolDate, {
        endsWithArrival: detail.goSchoolEndDateIsStdTime,
      }),
    },
    {
      label: i18nKeys.APPLY_MANAGEMENT_APPLY_LEAVE_SCHOOL_LABEL,
      isOffered: DaycareType.hasAfternoonDaycare(type),
      text: getWindowText(detail.leaveSchoolDate, {
        beginsWithLeaving: detail.leaveSchoolStartDateIsStdTime,
      }),
    },
    {
      label: i18nKeys.APPLY_MANAGEMENT_APPLY_HOLIDAY_MORNING_LABEL,
      isOffered: isHoliday,
      text: getWindowText(detail.holiday, { endsWithArrival: detail.holidayEndDateIsStdTime }),
    },
    {
      label: i18nKeys.APPLY_MANAGEMENT_APPLY_HOLIDAY_DUSK_LABEL,
      isOffered: isHoliday,
      text: getWindowText(detail.holidayLeaveSchool, {
        beginsWithLeaving: detail.holidayLeaveSchoolStartDateIsStdTime,
      }),
    },
  ].filter(({ isOffered }) => isOffered);
}
