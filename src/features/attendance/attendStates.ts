import { AttendState } from '@/core/records/classRecords';
import { i18nKeys } from '@/i18n';

const { nil, attend, sick, casual, late, leaveEarly } = AttendState;
const { lateAndLeaveEarly, paused, funeral, publicAffairs } = AttendState;

/** The states that count as present. */
export const ATTEND_STATE_SET: ReadonlySet<unknown> = new Set([
  attend,
  late,
  leaveEarly,
  lateAndLeaveEarly,
]);

/** The text keys of the states. */
export const ATTEND_NAME_MAP: Readonly<Record<number, string>> = {
  [nil]: i18nKeys.ATTENDANCE_STATE_0,
  [attend]: i18nKeys.ATTENDANCE_STATE_1,
  [sick]: i18nKeys.ATTENDANCE_STATE_2,
  [casual]: i18nKeys.ATTENDANCE_STATE_3,
  [late]: i18nKeys.ATTENDANCE_STATE_5,
  [leaveEarly]: i18nKeys.ATTENDANCE_STATE_6,
  [paused]: i18nKeys.ATTENDANCE_STATE_8,
  [funeral]: i18nKeys.ATTENDANCE_STATE_9,
  [publicAffairs]: i18nKeys.ATTENDANCE_STATE_10,
  [lateAndLeaveEarly]: i18nKeys.ATTENDANCE_STATE_11,
};

const PRESENT = '#29b6f6';

export const ATTEND_SUMMARY_STATE_COLOR_MAP: Readonly<Record<number, string>> = {
  [attend]: PRESENT,
  [late]: PRESENT,
  [leaveEarly]: PRESENT,
  [lateAndLeaveEarly]: PRESENT,
  [sick]: '#f77468',
  [casual]: '#F4CEF9',
  [paused]: '#C1C5F9',
  [funeral]: '#C0F9F1',
  [publicAffairs]: '#008000',
};

/** What a kid's picker offers. */
export const ATTENDANCE_DROPDWON_OPTIONS = [
  nil,
  attend,
  sick,
  casual,
  late,
  leaveEarly,
  lateAndLeaveEarly,
  paused,
  funeral,
  publicAffairs,
].map((value) => ({ value, label: ATTEND_NAME_MAP[value] ?? '' }));

/** What can be done with the attendance of a day. */
export const ATTEND_DROPDOWN_ITEMS = [
  { key: 'edit', value: 'edit', label: i18nKeys.QK_EDIT },
  { key: 'sync', value: 'sync', label: i18nKeys.ATTENDANCE_STATE_SYNC },
] as const;

/** The places of a sum by state; 4 and 7 belong to no state. */
export const ATTEND_STATE_LIST = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const;
