import type { CalendarEvent } from '@/features/calendar/types';
import type { NurseryData } from '../../data/index.ts';
import { operation } from '../../operations.ts';
import { findOwn, ofInstitution } from '../../records.ts';
import { day, instant, json, listOf, number, oneOf } from '../../shapes.ts';
import { createEvents, type StoredEvent } from './events.ts';
import { createHolidays } from './holidays.ts';

function form(
  data: NurseryData,
  { institutionId, classIds, ...event }: StoredEvent,
): CalendarEvent {
  const classes = data.classes.filter(
    (kidClass) =>
      kidClass.institutionId === institutionId &&
      (classIds.length === 0 || classIds.includes(kidClass.id)),
  );
  const kids = data.kids.filter((kid) => classes.some(({ id }) => id === kid.classId));
  return {
    ...event,
    receiverStudent: kids.map(({ id, name }) => ({ id, name })),
    receiveName: classes.map(({ name }) => name).join('、'),
  };
}

export const records = { events: createEvents, holidays: createHolidays };

export const operations = [
  operation('GET /api/communication/v3/holiday', {
    query: { filter: json({ startDate: day, endDate: day }) },
    answer: ({ data, query: { filter } }) => ({
      data: data.holidays.filter(({ day }) => day >= filter.startDate && day <= filter.endDate),
    }),
  }),

  operation('POST /api/communication/v3/event4Calendar', {
    query: {
      query: json({
        type: oneOf('class', 'club', 'notInGrade', 'all'),
        id: number,
        startDate: instant,
        endDate: instant,
      }),
    },
    body: { kidIdList: listOf(number) },
    answer: ({ data, institution, query: { query }, body }) => {
      const kids = findOwn(data.kids, body.kidIdList, institution);
      const concerns = ({ classIds }: StoredEvent) =>
        classIds.length === 0 ||
        kids.some(({ classId }) => classId !== null && classIds.includes(classId));
      const eventList = ofInstitution(data.events, institution)
        .filter((event) => event.startDate <= query.endDate && event.endDate >= query.startDate)
        .filter(concerns);
      return { eventList: eventList.map((event) => form(data, event)) };
    },
  }),

  operation('GET /api/communication/v3/event/:id{.+}', {
    answer: ({ data, institution, params }) => {
      const event = ofInstitution(data.events, institution).find(({ _id }) => _id === params.id);
      return { event: event ? form(data, event) : null };
    },
  }),
];
