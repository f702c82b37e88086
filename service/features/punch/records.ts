import { dayFrom, dayText, timeText } from '../../data/dates.ts';
import type { Kid } from '../../data/kids.ts';
import { relations } from '../../data/masterData.ts';
import { isEnrolled } from '../../data/people.ts';
import { createRandom, type Random } from '../../data/random.ts';
import type { Start } from '../../data/shared.ts';
import { createLeaves, leaveContent } from '../leaves/records.ts';

/** Who came with a kid, beside the relations: a teacher punched, or the bus did. */
export const byTeacher = -1;
export const byBus = -2;

/** One kid on one day. Times are "HH:mm:ss", and empty until the kid has come or gone. */
export interface Punch {
  institutionId: number;
  kidId: number;
  date: string;
  goSchoolPunchTime: string;
  leaveSchoolPunchTime: string;
  goSchoolGuardianId: number;
  leaveSchoolGuardianId: number;
  /** Whether the parents have asked for longer care. */
  hasApply: boolean;
}

const DAYS = 31;
const SATURDAY = 6;

/** What the parents have announced for a day, by kid. */
function createAnnouncements(start: Start) {
  const leaves = createLeaves({ ...start, random: createRandom('leaves') });
  return (date: Date) => {
    const [from, to] = [dayFrom(date, 0).toISOString(), dayFrom(date, 1).toISOString()];
    const due = leaves.filter(
      ({ leaveStartDate, leaveEndDate }) => leaveStartDate < to && leaveEndDate >= from,
    );
    return new Map(due.map(({ kidId, content }) => [kidId, content]));
  };
}

function pickGuardian(random: Random, kid: Kid) {
  if (kid.busId && random.chance(0.7)) return byBus;
  if (random.chance(0.04)) return byTeacher;
  const [mother, ...others] = relations;
  return (random.chance(0.7) ? mother : random.pick(others))?.id ?? 0;
}

/** The last weeks until this minute: who is announced as absent has not come. */
export function createPunches(start: Start): Punch[] {
  const { random, today: now, kids } = start;
  const announcedFor = createAnnouncements(start);

  return Array.from({ length: DAYS }, (_, index) => dayFrom(now, index + 1 - DAYS))
    .filter((date) => date.getDay() !== 0)
    .flatMap((date) => {
      const day = dayText(date);
      const announced = announcedFor(date);
      const share = date.getDay() === SATURDAY ? 0.15 : 0.97;
      const isThere = (kid: Kid) =>
        isEnrolled(kid, day) &&
        announced.get(kid.id) !== leaveContent.absent &&
        random.chance(share);

      return kids.filter(isThere).flatMap((kid) => {
        const isLate = announced.get(kid.id) === leaveContent.late;
        const isEarly = announced.get(kid.id) === leaveContent.early;
        const hasApply = random.chance(0.25);
        const arrival = dayFrom(date, 0, isLate ? 10 : 7, random.between(15, 105));
        const departure = dayFrom(
          date,
          0,
          isEarly ? 14 : hasApply ? 17 : 16,
          random.between(0, 59),
        );
        arrival.setSeconds(random.between(0, 59));
        const goSchoolGuardianId = pickGuardian(random, kid);
        const leaveSchoolGuardianId = pickGuardian(random, kid);
        // Half of the riders are recorded by the teacher who receives their bus.
        const comesByBus = kid.busId !== null && kid.id % 2 === 0 && day === dayText(now);
        if (arrival > now || comesByBus) return [];
        const isGone = departure <= now;
        return {
          institutionId: kid.institutionId,
          kidId: kid.id,
          date: day,
          goSchoolPunchTime: timeText(arrival),
          leaveSchoolPunchTime: isGone ? timeText(departure) : '',
          goSchoolGuardianId,
          leaveSchoolGuardianId: isGone ? leaveSchoolGuardianId : 0,
          hasApply,
        };
      });
    });
}

/** How a kiosk is set up, and how its codes behave; tests change both. */
export const createPunchStation = () => ({
  /** 1 for the QR code alone, 2 for the manual search alone, 3 for both. */
  punchWays: { 301: 3, 302: 2, 303: 1 } as Record<number, 1 | 2 | 3>,
  /** Milliseconds until a code has expired. */
  validity: 5 * 60_000,
  /** Milliseconds by which the clock of the service is ahead. */
  clockOffset: 0,
});
