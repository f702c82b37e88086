import type { TeacherPunchDayRecord } from '@/core/records/staffPunches';
import type { NurseryData } from '../../data/index.ts';
import { omit } from '../../records.ts';
import { type Action, emptyDay, type StaffPunch } from './records.ts';

/** By the service's number. */
export const actionNames: Record<number, Action> = {
  1: 'punchStart',
  2: 'punchEnd',
  3: 'punchRestStart',
  4: 'punchRestEnd',
};

const findDay = ({ staffPunches }: NurseryData, teacherId: number, date: string) =>
  staffPunches.find((punch) => punch.teacherId === teacherId && punch.date === date);

/** There is a record for every day, also when nobody has punched. */
export function readDay(data: NurseryData, teacherId: number, date: string): TeacherPunchDayRecord {
  const punch = findDay(data, teacherId, date);
  return punch ? omit(punch, 'institutionId', 'teacherId') : { date, ...emptyDay };
}

export function openDay(
  data: NurseryData,
  { id, institutionId }: { id: number; institutionId: number },
  date: string,
): StaffPunch {
  const found = findDay(data, id, date);
  if (found) return found;
  const punch = { institutionId, teacherId: id, date, ...emptyDay };
  data.staffPunches.push(punch);
  return punch;
}
