import {
  ApplyDateType,
  ApplyRecordSnapStatus,
  ApplyRecordStatus,
  ApplySnapType,
  DaycareType,
} from '@/common/constant';
import type { GlyphName } from '@/components/Icon';
import { i18nKeys } from '@/i18n';
import type { ApplySnapRecord } from './types';

/** One entry of a filter; its value holds the flags of the wanted states. */
const toFilter = (label: string, value: number) => ({ label, value, key: String(value) });

export const APPLY_RECORD_STATUS_CONFIG = [
  toFilter(i18nKeys.APPLY_RECORD_STATUS_ALL, ApplyRecordStatus.combineAll()),
  toFilter(i18nKeys.APPLY_RECORD_STATUS_APPLYING, ApplyRecordStatus.Applying),
  toFilter(i18nKeys.APPLY_RECORD_STATUS_UNAPPLY, ApplyRecordStatus.UnApply),
  toFilter(i18nKeys.APPLY_RECORD_STATUS_APPLYEND, ApplyRecordStatus.ApplyEnd),
] as const;

export const APPLY_RECORD_SNAP_STATUS_CONFIG = [
  toFilter(i18nKeys.APPLY_RECORD_STATUS_ALL, ApplyRecordSnapStatus.combineAll()),
  toFilter(i18nKeys.APPLY_RECORD_STATUS_SNAP_APPLYING, ApplyRecordSnapStatus.Applying),
  toFilter(i18nKeys.APPLY_RECORD_STATUS_SNAP_CAN, ApplyRecordSnapStatus.Approve),
  toFilter(i18nKeys.APPLY_RECORD_STATUS_SNAP_CANNOT, ApplyRecordSnapStatus.Reject),
  toFilter(i18nKeys.APPLY_RECORD_STATUS_SNAP_CANCEL, ApplyRecordSnapStatus.Cancel),
] as const;

export type StatusFilter = ReturnType<typeof toFilter>;

export const RecordStatusColorMap: Record<ApplyRecordStatus, string> = {
  [ApplyRecordStatus.UnApply]: '#6BAAEE',
  [ApplyRecordStatus.Applying]: '#5FBE7D',
  [ApplyRecordStatus.ApplyEnd]: '#AEAEAE',
};

interface SnapStatusLook {
  iconName: GlyphName;
  stampColor: string;
  /** Of its part in the bar that counts the applicants. */
  ratioColor: string;
  text: string;
}

export const SnapStatusMapper: Record<ApplyRecordSnapStatus, SnapStatusLook> = {
  [ApplyRecordSnapStatus.Applying]: {
    iconName: 'stamp-applying',
    stampColor: '#6BAAEE',
    ratioColor: '#FFCE00',
    text: i18nKeys.APPLY_RECORD_STATUS_SNAP_APPLYING,
  },
  [ApplyRecordSnapStatus.Approve]: {
    iconName: 'stamp-agree2',
    stampColor: '#5FBE7D',
    ratioColor: '#40CEFF',
    text: i18nKeys.APPLY_RECORD_STATUS_SNAP_CAN,
  },
  [ApplyRecordSnapStatus.Reject]: {
    iconName: 'stamp-refuse2',
    stampColor: '#F77469',
    ratioColor: '#FF7171',
    text: i18nKeys.APPLY_RECORD_STATUS_SNAP_CANNOT,
  },
  [ApplyRecordSnapStatus.Cancel]: {
    iconName: 'stamp-cancel',
    stampColor: '#ADADAD',
    ratioColor: '#ADADAD',
    text: i18nKeys.APPLY_RECORD_STATUS_SNAP_CANCEL,
  },
};

/** In full and in short. The service may know kinds that have no name here. */
export const DaycareMapper: Partial<Record<DaycareType, { name: string; alias: string }>> = {
  [DaycareType.MorningDaycare]: {
    name: i18nKeys.APPLY_MANAGEMENT_MORNING_DAYCARE,
    alias: i18nKeys.APPLY_MANAGEMENT_MORNING,
  },
  [DaycareType.AfternoonDaycare]: {
    name: i18nKeys.APPLY_MANAGEMENT_AFTERNOON_DAYCARE,
    alias: i18nKeys.APPLY_MANAGEMENT_AFTERNOON,
  },
  [DaycareType.NormalDaycare]: {
    name: i18nKeys.APPLY_MANAGEMENT_MORNING_AFTERNOON_DAYCARE,
    alias: i18nKeys.APPLY_MANAGEMENT_MORNING_AFTERNOON,
  },
  [DaycareType.HolidayDaycare]: {
    name: i18nKeys.APPLY_MANAGEMENT_HOLIDAY_DAYCARE,
    alias: i18nKeys.APPLY_MANAGEMENT_HOLIDAY,
  },
};

export const ApplySnapTypeMapper: Partial<Record<ApplySnapType, { name: string }>> = {
  [ApplySnapType.DaySnap]: { name: i18nKeys.APPLY_MANAGEMENT_SNAP_TYPE_DAY },
  [ApplySnapType.DayAndMonthlySnap]: { name: i18nKeys.APPLY_MANAGEMENT_SNAP_TYPE_DAY_AND_MONTH },
  [ApplySnapType.MonthlySnap]: { name: i18nKeys.APPLY_MANAGEMENT_SNAP_TYPE_MONTH },
};

export const ApplyDateTypeMapper: Record<ApplyDateType, string> = {
  [ApplyDateType.None]: i18nKeys.APPLY_MANAGEMENT_NONE,
  [ApplyDateType.Yesterday]: i18nKeys.APPLY_MANAGEMENT_THE_DAY_BEFORE,
  [ApplyDateType.BeforeYesterday]: i18nKeys.APPLY_MANAGEMENT_2_DAYS_BEFORE,
  [ApplyDateType.BeforeNDays]: i18nKeys.APPLY_MANAGEMENT_N_DAYS_AGO,
  // The date itself is shown.
  [ApplyDateType.SpecifyDate]: '',
  [ApplyDateType.UsedDay]: i18nKeys.APPLY_MANAGEMENT_THE_DAY,
};

export const APPLY_CALENDAR_DOT_COLOR = '#FBC02D';

/** The ground of applications that are part of a monthly one. */
export const APPLY_SNAP_INCLUDE_MONTH_BG_COLOR = '#f9eddf';

/** Whose parents do not know yet what has been decided about the day. */
export function getUntold(snapList: readonly ApplySnapRecord[]) {
  const untold = snapList.filter(
    ({ isDaySnap, snapStatus, publicDate }) =>
      isDaySnap && snapStatus !== ApplyRecordSnapStatus.Applying && !publicDate,
  );
  return {
    snapIdList: untold.map(({ id }) => id),
    kidList: untold.map(({ kidName, kidId }) => ({ kidName, kidId })),
  };
}
