import { TeacherPunchActionTypeEnum } from '@/common/constant';
import { getDisplayTime } from '@/common/dates';
import type { TeacherWorksSetting } from '@/core/teacher';
import type { OneDayPunchData, PunchData, TeacherPunchDayRecord } from './types';

const { punchStart, punchEnd, punchRestStart, punchRestEnd } = TeacherPunchActionTypeEnum;

const labels = {
  [punchStart]: 'labelForStart',
  [punchEnd]: 'labelForEnd',
  [punchRestStart]: 'labelForRestStart',
  [punchRestEnd]: 'labelForRestEnd',
} as const;

/** What the institution calls the action. */
export const getPunchActionLabelName = (
  setting: TeacherWorksSetting,
  action: TeacherPunchActionTypeEnum,
): string => setting[labels[action]];

function toPunchData(
  time: string | null | undefined,
  latitude: number | null | undefined,
  longitude: number | null | undefined,
): PunchData {
  const punchTime = getDisplayTime(time);
  // Records without a position may hold zeros.
  if (!latitude) return { punchTime };
  return { punchTime, punchLocation: { latitude, longitude: longitude ?? 0 } };
}

/** The four punches of a day. */
export const groupPunchData = (record: TeacherPunchDayRecord): Omit<OneDayPunchData, 'date'> => ({
  [punchStart]: toPunchData(
    record.punchStart,
    record.punchStartLocationLat,
    record.punchStartLocationLng,
  ),
  [punchEnd]: toPunchData(record.punchEnd, record.punchEndLocationLat, record.punchEndLocationLng),
  [punchRestStart]: toPunchData(
    record.punchRestStart,
    record.punchRestStartLocationLat,
    record.punchRestStartLocationLng,
  ),
  [punchRestEnd]: toPunchData(
    record.punchRestEnd,
    record.punchRestEndLocationLat,
    record.punchRestEndLocationLng,
  ),
});

export const procOneDayPunchData = (record: TeacherPunchDayRecord): OneDayPunchData => ({
  date: record.date,
  ...groupPunchData(record),
});
