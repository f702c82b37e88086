/*
 * Joins the operations of the bus modules into one list, together with the starting records for
 * the sharing settings and the arrivals, and adds a lookup of the bus that a kid rides.
 */
import type { KidBus } from '@/core/records/buses';
import { buses } from '../../data/buses.ts';
import { operation } from '../../operations.ts';
import { findOwn, pick } from '../../records.ts';
import { json, number, optional } from '../../shapes.ts';
import { listOperations } from './lists.ts';
import { riderOperations } from './riders.ts';
import { createBusSetting, sharingOperations } from './sharing.ts';
import { createBusArrivals, toukouennOperations } from './toukouenn.ts';

export const records = { busSetting: createBusSetting, busArrivals: createBusArrivals };

export const operations = [
  ...listOperations,
  ...riderOperations,
  ...toukouennOperations,
  ...sharingOperations,
  operation('GET /api/teaching/v3/schoolBus/kidBusList', {
    query: { kidId: json(number), year: optional(json(number)) },
    answer: ({ data, institution, query }) => {
      const [kid] = findOwn(data.kids, [query.kidId], institution);
      // Filtering gives a list in either case: one bus, or an empty list for a kid without one.
      const ridden = buses.filter(({ id }) => id === kid?.busId);
      return { data: ridden.map((bus) => pick(bus, 'id', 'name', 'busLimit')) satisfies KidBus[] };
    },
  }),
];
