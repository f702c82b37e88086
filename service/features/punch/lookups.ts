/*
 * Finds the class and the day's punch of a kid for the operations around it. findPunch only reads,
 * while openPunch adds what is missing, so it belongs in operations that write.
 */
import type { NurseryData } from '../../data/index.ts';
import type { Kid } from '../../data/kids.ts';
import type { Punch } from './records.ts';

export const classOf = ({ classes }: NurseryData, kid: Kid) =>
  classes.find(({ id }) => id === kid.classId);

export const findPunch = ({ punches }: NurseryData, kidId: number, date: string) =>
  punches.find((punch) => punch.kidId === kidId && punch.date === date);

/** The record of the kid's day, which begins with its first punch. */
export function openPunch(data: NurseryData, { id, institutionId }: Kid, date: string): Punch {
  const found = findPunch(data, id, date);
  if (found) return found;
  const punch: Punch = {
    institutionId,
    kidId: id,
    date,
    goSchoolPunchTime: '',
    leaveSchoolPunchTime: '',
    goSchoolGuardianId: 0,
    leaveSchoolGuardianId: 0,
    hasApply: false,
  };
  // The stored object itself is returned, so what callers assign to it is kept.
  data.punches.push(punch);
  return punch;
}
