/*
 * Keeps who has come by bus and who has gone home by it, and lets a teacher record this for
 * several kids at once. The starting arrivals are taken from today's generated punches that name
 * the bus as guardian. The list combines arrival, leave, ride and punch for each rider, while
 * recording a trip writes the arrival and, if the institution wants it, the punch as well. At most
 * one arrival per kid and day is added, because the existing one is looked up first.
 */
import type { ToukouennItem } from '@/features/bus/types';
import { buses } from '../../data/buses.ts';
import { dayText, timeText } from '../../data/dates.ts';
import type { NurseryData } from '../../data/index.ts';
import type { Kid } from '../../data/kids.ts';
import { createRandom } from '../../data/random.ts';
import type { Start } from '../../data/shared.ts';
import { operation } from '../../operations.ts';
import { findOwn, pick, requireOne } from '../../records.ts';
import { day, listOf, number, oneOf } from '../../shapes.ts';
import { leavesOn } from '../leaves/attendance.ts';
import { leaveContent } from '../leaves/records.ts';
import { openPunch } from '../punch/lookups.ts';
import { byBus, createPunches } from '../punch/records.ts';
import { type Bus, ridersOf, rideOn } from './riders.ts';

/** Who has come to the nursery by bus on a day, and gone home by it. */
interface BusArrival {
  kidId: number;
  date: string;
  /**
   * 1 once the trip is recorded, 0 until then; no operation in this module sets it back.
   */
  goSchoolStatus: 0 | 1;
  leaveSchoolStatus: 0 | 1;
}

/** Whoever has a time by bus today was recorded so. */
export const createBusArrivals = (start: Start): BusArrival[] =>
  createPunches({ ...start, random: createRandom('punches') })
    .filter(
      ({ date, goSchoolGuardianId }) =>
        date === dayText(start.today) && goSchoolGuardianId === byBus,
    )
    .map(({ kidId, date, leaveSchoolGuardianId }) => ({
      kidId,
      date,
      goSchoolStatus: 1,
      leaveSchoolStatus: leaveSchoolGuardianId === byBus ? 1 : 0,
    }));

function toItem(data: NurseryData, bus: Bus, kid: Kid, date: string): ToukouennItem {
  const [leave] = leavesOn(data, kid.id, date);
  const record = data.busArrivals.find((one) => one.kidId === kid.id && one.date === date);
  const punch = data.punches.find((one) => one.kidId === kid.id && one.date === date);
  // In the order to school, then home. A trip that the bus does not make is undefined and so never
  // counts towards needBus, whereas any leave does, whatever its content.
  const [goSchool, leaveSchool] = ([1, 2] as const).map((tag) => rideOn(data, kid, bus, tag, date));
  return {
    kid: pick(kid, 'id', 'name', 'furiGana', 'avatar', 'gender'),
    needBus: Boolean(leave) || goSchool === 1 || leaveSchool === 1,
    leave: leave && { content: leave.content, byBusDetail: { goSchool, leaveSchool } },
    toukouennRecord: record && pick(record, 'goSchoolStatus', 'leaveSchoolStatus'),
    punchRecord: punch && pick(punch, 'goSchoolPunchTime', 'leaveSchoolPunchTime'),
  };
}

export const toukouennOperations = [
  operation('POST /api/teaching/v4/toukouenn/zt/list', {
    body: { date: day, busId: number },
    answer: ({ data, institution, body: { date, busId } }) => {
      const bus = requireOne(buses, busId, institution);
      return { data: ridersOf(data, bus, date).map((kid) => toItem(data, bus, kid, date)) };
    },
  }),

  operation('POST /api/teaching/v4/toukouenn/zt', {
    body: { kidIds: listOf(number), busId: number, punchType: oneOf(1, 2), day },
    answer: ({ data, institution, now, body: { kidIds, busId, punchType, day: date } }) => {
      requireOne(buses, busId, institution);
      // Only the first leave of the day is looked at, and only full absence keeps a kid from being
      // recorded; other kinds of leave do not.
      const isAbsent = ({ id }: Kid) =>
        leavesOn(data, id, date)[0]?.content === leaveContent.absent;
      // Whoever is announced as absent has to be announced as present first.
      const present = findOwn(data.kids, kidIds, institution).filter((kid) => !isAbsent(kid));
      for (const kid of present) {
        let record = data.busArrivals.find((one) => one.kidId === kid.id && one.date === date);
        // A new arrival starts with both trips open, as only one of them is recorded at a time.
        if (!record) {
          record = { kidId: kid.id, date, goSchoolStatus: 0, leaveSchoolStatus: 0 };
          data.busArrivals.push(record);
        }
        // Recording the same trip twice changes nothing, and the other trip keeps its value.
        record[punchType === 1 ? 'goSchoolStatus' : 'leaveSchoolStatus'] = 1;
        // The arrival above is kept in any case; only the punch depends on this setting.
        if (!institution.leaveOption.isPunchWhenToukouenn) continue;
        const punch = openPunch(data, kid, date);
        if (punchType === 1) {
          // An existing time stays: a kid punched in at 08:31 keeps it when the bus is recorded at
          // 08:40. Time and guardian are filled separately, so a punch that has only one of them
          // gets the other.
          punch.goSchoolPunchTime ||= timeText(now);
          punch.goSchoolGuardianId ||= byBus;
        } else {
          punch.leaveSchoolPunchTime ||= timeText(now);
          punch.leaveSchoolGuardianId ||= byBus;
        }
      }
      const successKidIdList = present.map(({ id }) => id);
      // Part of the kids may succeed: of three with one absent, two are recorded and listed, and
      // success is false. The client needs the list to tell who was left out.
      return { success: present.length === kidIds.length, data: { successKidIdList } };
    },
  }),
];
