import type { AttendState } from '@/core/records/classRecords';
import type { LastUpdate } from '@/features/attendance/types';
import { dayFrom, dayText, earlier } from '../../data/dates.ts';
import type { Start } from '../../data/shared.ts';

/** What the staff have recorded of a class on a day. The other kids are as announced. */
export interface AttendanceDay {
  institutionId: number;
  classId: number;
  /** "yyyy-MM-dd" */
  date: string;
  /** By the kid's id; null where a state was taken away. */
  states: Record<number, AttendState | null>;
  /** Whether kids of whom nothing was announced count as present. */
  isFilled: boolean;
  lastUpdate: LastUpdate;
}

const DAYS = 30;

/** The last weeks as the class teachers have checked them; today some classes are still to be done. */
export function createAttendance({ random, today, classes, teachers }: Start): AttendanceDay[] {
  return classes.flatMap(({ id: classId, institutionId }, index) => {
    const teacher = teachers.find(({ homeClassId }) => homeClassId === classId);
    if (!teacher) return [];
    return Array.from({ length: DAYS }, (_, daysAgo) => dayFrom(today, -daysAgo))
      .filter((date, daysAgo) => {
        const isChecked = daysAgo === 0 ? index % 3 !== 2 : random.chance(0.5);
        return isChecked && date.getDay() % 6 !== 0;
      })
      .map((date) => ({
        institutionId,
        classId,
        date: dayText(date),
        states: {},
        isFilled: true,
        lastUpdate: {
          updateFromFunc: 'attendance',
          updateTeacherId: teacher.id,
          updateTeacherName: teacher.officialName,
          time: earlier(dayFrom(date, 0, 8, random.between(5, 28)), today).toISOString(),
        },
      }));
  });
}
