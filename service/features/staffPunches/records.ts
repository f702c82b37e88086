import type { TeacherPunchDayRecord } from '@/core/records/staffPunches';
import { buses } from '../../data/buses.ts';
import { dayFrom, dayText, timeText } from '../../data/dates.ts';
import type { Random } from '../../data/random.ts';
import type { Start } from '../../data/shared.ts';
import type { Teacher } from '../../data/teachers.ts';

export type Action = 'punchStart' | 'punchEnd' | 'punchRestStart' | 'punchRestEnd';

/** A member of staff on one day; times are "HH:mm:ss", and empty until they are punched. */
export interface StaffPunch extends TeacherPunchDayRecord {
  institutionId: number;
  teacherId: number;
}

export const emptyDay = { punchStart: '', punchEnd: '', punchRestStart: '', punchRestEnd: '' };

const DAYS = 70;
const SATURDAY = 6;

/** When the shifts begin, in minutes after midnight. */
const shifts = [7 * 60, 8 * 60, 8 * 60 + 30, 9 * 60 + 30];

/** The nursery lies beside the first stop of its buses. */
const [place] = buses.flatMap(({ stations }) => stations);

/** Who has an account of its own purpose can still try the clock today. */
const isFree = (teacher: Teacher, at: number) => teacher.type !== 0 || at < 2;

function createDay(random: Random, teacher: Teacher, date: Date, now: Date): StaffPunch {
  const shift = random.pick(shifts);
  const minutes: Record<Action, number> = {
    punchStart: shift - random.between(2, 14),
    punchRestStart: shift + 4 * 60 + random.between(0, 40),
    punchRestEnd: shift + 5 * 60 + random.between(0, 30),
    punchEnd: shift + 9 * 60 + random.between(1, 50),
  };
  const toTime = (action: Action) => {
    const time = dayFrom(date, 0, 0, minutes[action]);
    time.setSeconds(random.between(0, 59));
    return time > now ? '' : timeText(time);
  };
  const punch: StaffPunch = {
    institutionId: teacher.institutionId,
    teacherId: teacher.id,
    date: dayText(date),
    punchStart: toTime('punchStart'),
    punchRestStart: toTime('punchRestStart'),
    punchRestEnd: toTime('punchRestEnd'),
    punchEnd: toTime('punchEnd'),
  };
  // Some punch with the nursery's other app, which knows where they are.
  if (place && punch.punchStart && random.chance(0.3)) {
    punch.punchStartLocationLat = place.latitude;
    punch.punchStartLocationLng = place.longitude;
  }
  return punch;
}

/** The last weeks until this minute. */
export function createStaffPunches({ random, today: now, teachers }: Start): StaffPunch[] {
  return Array.from({ length: DAYS }, (_, index) => dayFrom(now, index + 1 - DAYS))
    .filter((date) => date.getDay() !== 0)
    .flatMap((date) => {
      const isToday = dayText(date) === dayText(now);
      const share = date.getDay() === SATURDAY ? 0.2 : 0.94;
      return teachers
        .filter(({ isWithdraw }) => !isWithdraw)
        .filter((teacher, at) => random.chance(share) && !(isToday && isFree(teacher, at)))
        .map((teacher) => createDay(random, teacher, date, now));
    });
}

/** A code of the staff's station, by the id in its address. */
export interface StaffCode {
  id: string;
  institutionId: number;
  overdue: string;
}
