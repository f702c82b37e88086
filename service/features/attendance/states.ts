import type { AttendState, KidAttendance } from '@/core/records/classRecords';
import type { LastUpdate } from '@/features/attendance/types';
import type { NurseryData } from '../../data/index.ts';
import type { Kid } from '../../data/kids.ts';
import { isEnrolled } from '../../data/people.ts';
import type { Teacher } from '../../data/teachers.ts';
import { pick } from '../../records.ts';
import { announcedState, attendState, leavesOn } from '../leaves/attendance.ts';
import type { AttendanceDay } from './records.ts';

const findDay = ({ attendance }: NurseryData, classId: number, date: string) =>
  attendance.find((day) => day.classId === classId && day.date === date);

/** The kids who are in the class at some time of the month, or those of every time. */
export const kidsOfClass = (data: NurseryData, classId: number, date: string, isAll = false) =>
  data.kids.filter((kid) => {
    const month = date.slice(0, 7);
    return kid.classId === classId && (isAll || isEnrolled(kid, `${month}-01`, `${month}-31`));
  });

/** What is recorded or announced of a kid; null when nobody has said anything yet. */
export function stateOn(data: NurseryData, kid: Kid, date: string): AttendState | null {
  const day = findDay(data, kid.classId ?? 0, date);
  const recorded = day?.states[kid.id];
  if (recorded !== undefined) return recorded;
  const announced = announcedState(data, kid.id, date);
  return announced !== attendState.attend || day?.isFilled ? announced : null;
}

/** The kid as lists of attendance name it; it has no state on days before or after its time. */
export function kidOn(kid: Kid, date: string, state: AttendState | null): KidAttendance {
  const notAtSchool = !isEnrolled(kid, date);
  const names = pick(kid, 'id', 'name', 'nickName', 'furiGana');
  return { ...names, attendState: notAtSchool ? null : state, notAtSchool };
}

/** Who has changed the day last: a teacher, or the parents by what they have announced. */
export function lastUpdateOn(
  data: NurseryData,
  classId: number,
  date: string,
): LastUpdate | undefined {
  const times = kidsOfClass(data, classId, date)
    .flatMap(({ id }) => leavesOn(data, id, date))
    .map(({ sendTime }) => sendTime);
  const time = times.sort().at(-1);
  return (
    findDay(data, classId, date)?.lastUpdate ??
    (time === undefined ? undefined : { updateFromFunc: 'leave', time })
  );
}

interface Change {
  teacher: Teacher;
  now: Date;
  updateFromFunc: string;
}

/** The day of the class as a teacher is changing it. */
export function openDay(
  data: NurseryData,
  place: Pick<AttendanceDay, 'institutionId' | 'classId' | 'date'>,
  { teacher, now, updateFromFunc }: Change,
): AttendanceDay {
  const lastUpdate = {
    updateFromFunc,
    updateTeacherId: teacher.id,
    updateTeacherName: teacher.officialName,
    time: now.toISOString(),
  };
  const found = findDay(data, place.classId, place.date);
  if (found) return Object.assign(found, { lastUpdate });
  const day = { ...place, states: {}, isFilled: false, lastUpdate };
  data.attendance.push(day);
  return day;
}
