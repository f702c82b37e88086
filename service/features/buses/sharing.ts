/*
 * Serves the sharing of bus positions: the hours in which it is allowed, the buses with the times
 * of their first and last stops, and the reading and writing of positions over HTTP. Positions are
 * kept in the realtime database by institution and bus, not among the other records. Bodies are
 * checked against the patterns for times and geohashes before they are stored.
 */
import type { BusLocationSetting, SchoolBus } from '@/features/bus/types';
import { buses } from '../../data/buses.ts';
import { operation, page } from '../../operations.ts';
import { ofInstitution, pick } from '../../records.ts';
import { flag, instant, nullable, number, oneOf, optional, text, textLike } from '../../shapes.ts';

/** Wide enough for trying it out at most hours; a real nursery shares for an hour or two. */
export const createBusSetting = (): BusLocationSetting => ({
  byBusCheckMode: 2,
  goSchoolSharedPeriod: '06:30,11:59',
  leaveSchoolSharedPeriod: '12:00,20:30',
});

/**
 * A busLimit of 2 is a bus that only brings kids home; such a bus gets no times for the way to
 * school.
 */
const goesToSchool = (bus: { busLimit: number }) => bus.busLimit !== 2;

/**
 * Spreading false adds no fields, so the two morning times are left out altogether instead of
 * being undefined.
 */
const toSharedBus = (bus: (typeof buses)[number]): SchoolBus => ({
  ...pick(bus, 'id', 'name', 'code', 'busLimit'),
  ...(goesToSchool(bus) && {
    goSchoolStartingStationTime: bus.stations[0]?.goSchoolTime,
    goSchoolDestinationStationTime: bus.stations.at(-1)?.goSchoolTime,
  }),
  leaveSchoolStartingStationTime: bus.stations[0]?.leaveSchoolTime,
  leaveSchoolDestinationStationTime: bus.stations.at(-1)?.leaveSchoolTime,
});

/**
 * Milliseconds since 1970 take eight digits in base 36 from 1972 until 2059, so a fixed length
 * fits any present time.
 */
const base36 = textLike('a time in base 36', /^[0-9a-z]{8}$/);
/**
 * Geohashes do without the letters a, i, l and o.
 */
const geohash = textLike('a geohash', /^[0-9b-hjkmnp-z]{1,12}$/);

export const sharingOperations = [
  operation('GET /api/teaching/v4/bus/zt/setting', {
    answer: ({ data }) => ({ data: data.busSetting }),
  }),
  operation('GET /api/teaching/v4/bus/zt/school-bus/list', {
    answer: ({ institution }) => ({ data: ofInstitution(buses, institution).map(toSharedBus) }),
  }),
  operation('POST /api/bus-heartbeat', {
    body: {
      batchId: text,
      email: text,
      teacherName: text,
      busId: number,
      busName: text,
      currentRouteName: text,
      appState: text,
      locationManager: oneOf(
        '',
        'IOSLocationManager',
        'GooglePlayService',
        'AndroidLocationManager',
      ),
      positionProvider: optional(text),
      firebaseConnectionState: flag,
      networkState: nullable(flag),
      networkType: nullable(text),
      latitude: optional(number),
      longitude: optional(number),
      reportLogs: text,
      clientTime: instant,
    },
    // The heartbeat is checked for its shape and acknowledged, but nothing of it is kept.
    answer: () => ({ success: true }),
  }),

  // The realtime database by HTTP, for phones whose connection to it is lost.
  page('GET /:institution{[0-9a-z]+\\.json}', {
    // Keys are ids in base 36, so institution 301 is asked for as '8d.json' and read under '8d'.
    answer: ({ realtimeDatabase, params }) =>
      realtimeDatabase.read(params.institution.replace('.json', '')),
  }),
  page('PATCH /:institution{[0-9a-z]+}/:bus{[0-9a-z]+\\.json}', {
    body: { g: optional(geohash), r: optional(oneOf(1, 2)), t: base36 },
    // Merges, so a phone may send the time alone and leave g and r as they were.
    answer({ realtimeDatabase, params, body }) {
      realtimeDatabase.merge(`${params.institution}/${params.bus.replace('.json', '')}`, body);
      return body;
    },
  }),
  page('PUT /:institution{[0-9a-z]+}/:bus{[0-9a-z]+\\.json}', {
    body: { t: base36 },
    // Puts the time as the new entry of the bus, with neither a place nor a trip in it.
    answer({ realtimeDatabase, params, body }) {
      realtimeDatabase.put(`${params.institution}/${params.bus.replace('.json', '')}`, body);
      return body;
    },
  }),
];
