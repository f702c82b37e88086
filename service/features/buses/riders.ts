/*
 * Works out who rides a bus on a day and lists each rider with the trips, the leave and the
 * extended care applied for. The riders are the enrolled kids assigned to the bus; for each of
 * them rideOn settles both trips from what the bus offers, what the parents announced and a usual
 * habit. The first two functions are shared with the arrivals by bus, so a change to them shows in
 * both lists.
 */
import type { ByBusKid } from '@/features/bus/types';
import { buses } from '../../data/buses.ts';
import { dayText } from '../../data/dates.ts';
import type { NurseryData } from '../../data/index.ts';
import type { Kid } from '../../data/kids.ts';
import { isEnrolled } from '../../data/people.ts';
import { operation } from '../../operations.ts';
import { pick, requireOne } from '../../records.ts';
import { day, number } from '../../shapes.ts';
import { snapStatus } from '../applications/items.ts';
import { isWithin } from '../applications/records.ts';
import { announcedRide, leavesOn } from '../leaves/attendance.ts';

export type Bus = (typeof buses)[number];

/** The trips, in the numbers of the service. */
const [toSchool, home] = [1, 2] as const;

/**
 * Being assigned to the bus is enough: a kid who skips both trips on the day is still in the list.
 */
export const ridersOf = (data: NurseryData, bus: Bus, date: string) =>
  data.kids.filter((kid) => kid.busId === bus.id && isEnrolled(kid, date));

/** Nothing for a trip that the bus does not make. */
export function rideOn(data: NurseryData, kid: Kid, bus: Bus, tag: 1 | 2, date: string) {
  // A busLimit of 0 means both trips, 1 or 2 only the trip with that tag.
  if (bus.busLimit !== 0 && bus.busLimit !== tag) return undefined;
  // Derives a steady habit from the id: kid 15 leaves 15 % 7 = 1 and so does not usually ride to
  // school but does ride home. An announcement goes first, even when it is 0, because ?? passes
  // over only null and undefined.
  const usual = kid.id % 7 === tag ? 0 : 1;
  return announcedRide(data, { kidId: kid.id, busId: bus.id, tag }, date) ?? usual;
}

/** The extended care for which the parents have applied on the day. */
function applicationOf(data: NurseryData, { id }: Kid, date: string): ByBusKid['apply'] {
  const ofDay = data.applyRecords.filter(({ usedDay }) => dayText(new Date(usedDay)) === date);
  // Single-day applications are put before monthly ones, so the searches below prefer them.
  const applications = [
    ...data.applySnaps.filter(({ recordId }) => ofDay.some((record) => record.id === recordId)),
    ...data.applyMonthlySnaps.filter((snap) => isWithin(snap, `${date}T12:00:00`)),
  ].filter(({ kidId }) => kidId === id);
  // Morning and evening are looked up separately and may come from two different applications. One
  // without a time for that part of the day is passed over.
  const before = applications.find(({ choices }) => choices.goSchoolDate);
  const after = applications.find(({ choices }) => choices.leaveSchoolDate);
  return {
    goSchoolStatus: before?.status,
    goSchoolTime: before?.choices.goSchoolDate,
    leaveSchoolStatus: after?.status,
    leaveSchoolTime: after?.choices.leaveSchoolDate,
  };
}

function toRider(data: NurseryData, bus: Bus, kid: Kid, date: string): ByBusKid {
  // Only the first leave of the day is shown; without one both fields are null.
  const [leave] = leavesOn(data, kid.id, date);
  const station = bus.stations.find(({ id }) => id === kid.busStationId);
  const apply = applicationOf(data, kid, date);
  // Cancelled and rejected applications do not count, nor does a missing one, whose status is
  // undefined.
  const isWanted = (status?: number | null) =>
    status === snapStatus.applying || status === snapStatus.approved;
  return {
    ...pick(kid, 'name', 'furiGana', 'gender'),
    kidId: kid.id,
    code: kid.numberInClass,
    avator: kid.avatar,
    className: data.classes.find(({ id }) => id === kid.classId)?.name ?? '',
    goSchool: { isByBus: rideOn(data, kid, bus, toSchool, date) },
    goHome: { isByBus: rideOn(data, kid, bus, home, date) },
    goSchoolClubBuStation: station && {
      busStationId: station.id,
      stationName: station.name,
      code: Number(station.code),
    },
    leave: { leaveId: leave?.id ?? null, content: leave?.content ?? null },
    apply,
    remarkSign: {
      goSchool: isWanted(apply.goSchoolStatus),
      leaveSchool: isWanted(apply.leaveSchoolStatus),
    },
  };
}

export const riderOperations = [
  operation('POST /api/teaching/v4/bus/zt/kid-in-bus/list', {
    body: { busId: number, date: day },
    answer: ({ data, institution, body }) => {
      const bus = requireOne(buses, body.busId, institution);
      return {
        data: ridersOf(data, bus, body.date).map((kid) => toRider(data, bus, kid, body.date)),
      };
    },
  }),
];
