import type { KidBus } from '@/core/records/buses';
import { buses } from '../../data/buses.ts';
import { operation } from '../../operations.ts';
import { findOwn, pick } from '../../records.ts';
import { json, number, optional } from '../../shapes.ts';
import { createBusSetting, sharingOperations } from './sharing.ts';

export const records = { busSetting: createBusSetting };

export const operations = [
  ...sharingOperations,
  operation('GET /api/teaching/v3/schoolBus/kidBusList', {
    query: { kidId: json(number), year: optional(json(number)) },
    answer: ({ data, institution, query }) => {
      const [kid] = findOwn(data.kids, [query.kidId], institution);
      const ridden = buses.filter(({ id }) => id === kid?.busId);
      return { data: ridden.map((bus) => pick(bus, 'id', 'name', 'busLimit')) satisfies KidBus[] };
    },
  }),
];
