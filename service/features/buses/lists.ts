/*
 * Answers with the buses of the caller's institution and their stations, in the three shapes that
 * the clients expect. All of it is read from the fixed list of buses, so nothing is stored or
 * changed.
 */
import type { ClubBusStation, SchoolBus, StationWithArrivalTime } from '@/features/bus/types';
import { buses } from '../../data/buses.ts';
import { operation } from '../../operations.ts';
import { ofInstitution, pick, requireOne } from '../../records.ts';
import { day, number } from '../../shapes.ts';

const toBus = (bus: (typeof buses)[number]): SchoolBus =>
  pick(bus, 'id', 'name', 'code', 'busLimit');

export const listOperations = [
  operation('GET /api/teaching/v3/schoolBus/schoolBusList', {
    // All buses come in a single club, as the answer is grouped by clubs.
    answer: ({ institution }) => ({
      data: [{ clubs: ofInstitution(buses, institution).map(toBus) }],
    }),
  }),

  operation('GET /api/teaching/v4/bus/zt/list-with-station-list', {
    // Number() turns a station code such as '03' into 3, so leading zeros are lost.
    answer: ({ institution }) => ({
      data: ofInstitution(buses, institution).map((bus): SchoolBus => ({
        ...toBus(bus),
        clubBusStation: bus.stations.map(
          ({ id, name, code, latitude, longitude }): ClubBusStation => ({
            busStationId: id,
            stationName: name,
            code: Number(code),
            latitude,
            longitude,
          }),
        ),
      })),
    }),
  }),

  operation('POST /api/teaching/v4/bus/zt/school-station/list', {
    body: { busId: number, selectedDay: day },
    // The timetable is the same every day, so selectedDay does not affect the answer. Seconds are
    // added to the times: '08:15' becomes '08:15:00'.
    answer: ({ institution, body }) => ({
      data: requireOne(buses, body.busId, institution).stations.map(
        ({ id, name, code, goSchoolTime, leaveSchoolTime, ...place }): StationWithArrivalTime => ({
          ...pick(place, 'latitude', 'longitude'),
          stationId: id,
          stationName: name,
          clubBusStationCode: Number(code),
          goSchoolArrivalTime: `${goSchoolTime}:00`,
          leaveSchoolArrivalTime: `${leaveSchoolTime}:00`,
        }),
      ),
    }),
  }),
];
