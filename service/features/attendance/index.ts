/*
 * Answers requests about attendance: the states of classes on a day, changes by a teacher, putting
 * kids back to what was announced, and the sums of a school year. Reading goes through stateOn,
 * which prefers a recorded state to an announced one and gives null when there is neither; the
 * daily list and the sum each decide what to make of that null. Writing goes through openDay,
 * which finds or adds the day of the class and marks the teacher as the last to change it.
 */
import type { ClassAttendance } from '@/features/attendance/types';
import { dayFrom, dayText, earlier } from '../../data/dates.ts';
import type { Kid } from '../../data/kids.ts';
import { operation } from '../../operations.ts';
import { findOwn } from '../../records.ts';
import { day, flag, json, listOf, number, oneOf, WrongRequest } from '../../shapes.ts';
import { attendState } from '../leaves/attendance.ts';
import { createAttendance } from './records.ts';
import { kidOn, kidsOfClass, lastUpdateOn, openDay, stateOn } from './states.ts';

export const records = { attendance: createAttendance };

/**
 * Gender weighs more than any number below 1000: gender 1 with number 12 gives 1012, which comes
 * before 2001.
 */
const orders = {
  'code,furiGana': (kid: Kid) => kid.numberInClass,
  'gender,code,furiGana': (kid: Kid) => kid.gender * 1000 + kid.numberInClass,
};
const fromApp = oneOf('attendance');

/**
 * Includes both ends; empty when start lies after end.
 */
function daysBetween(start: Date, end: Date) {
  const days: Date[] = [];
  for (let date = start; date <= end; date = dayFrom(date, 1)) days.push(date);
  return days;
}
/**
 * Sunday is 0 and Saturday 6, the two days that leave no remainder. Public holidays count as
 * school days.
 */
const isSchoolDay = (date: Date) => date.getDay() % 6 !== 0;
/**
 * With a time but no zone the text is read as local time; a bare date would be read as UTC and
 * could fall on another day.
 */
const startOf = (date: string) => new Date(`${date}T00:00`);

export const operations = [
  operation('POST /api/teaching/v4/attendance/byday', {
    body: {
      date: day,
      classIds: listOf(number),
      orderFields: oneOf('code,furiGana', 'gender,code,furiGana'),
      orderDirect: oneOf('asc'),
      onlyKidsInTheMonth: flag,
    },
    answer: ({ data, institution, now, body }) => {
      const { date, classIds, orderFields, onlyKidsInTheMonth } = body;
      if (classIds.length === 0) throw new WrongRequest('body.classIds is empty');
      const order = orders[orderFields];
      // Once a day is over, whoever was not announced as absent has come.
      const isOver = date < dayText(now) && isSchoolDay(startOf(date));
      // Stands in as the last update of a finished school day that nobody has touched, set at
      // seven in the morning.
      const filled = { updateFromFunc: 'leave', time: dayFrom(startOf(date), 0, 7).toISOString() };
      const found = findOwn(data.classes, classIds, institution).map(({ id }): ClassAttendance => {
        // The flag is turned round, since kidsOfClass asks whether to take all kids. It returns a
        // new array, so sorting does not disturb the stored kids.
        const kids = kidsOfClass(data, id, date, !onlyKidsInTheMonth)
          .sort((a, b) => order(a) - order(b))
          .map((kid) =>
            kidOn(kid, date, stateOn(data, kid, date) ?? (isOver ? attendState.attend : null)),
          );
        const lastUpdate = lastUpdateOn(data, id, date) ?? (isOver ? filled : null);
        return { classId: id, lastUpdate, kids };
      });
      return { data: found };
    },
  }),

  operation('POST /api/teaching/v4/attendance', {
    body: {
      deleteList: listOf({ kidId: number, day, attendState: oneOf(null) }),
      upsertList: listOf({
        kidId: number,
        day,
        attendState: oneOf(...Object.values(attendState)),
      }),
      updateFromFunc: fromApp,
    },
    answer: ({ data, teacher, institution, now, body }) => {
      const { updateFromFunc } = body;
      // Deletions come first, so a kid in both lists for the same day ends with the state of the
      // upsert. A deletion stores null instead of removing the entry, and stateOn returns that
      // null without looking at what was announced.
      for (const { kidId, day: date, attendState: state } of [
        ...body.deleteList,
        ...body.upsertList,
      ]) {
        const [kid] = findOwn(data.kids, [kidId], institution);
        const place = { institutionId: institution.id, classId: kid?.classId ?? 0, date };
        openDay(data, place, { teacher, now, updateFromFunc }).states[kidId] = state;
      }
      return 'OK';
    },
  }),

  operation('POST /api/teaching/v4/attendance/class/:classId/sync', {
    body: {
      kidIds: listOf(number),
      startDate: day,
      endDate: day,
      autoFill: flag,
      updateFromFunc: fromApp,
    },
    answer: ({ data, teacher, institution, now, params: { classId }, body }) => {
      const { kidIds, startDate, endDate, autoFill, updateFromFunc } = body;
      findOwn(data.classes, [classId], institution);
      findOwn(data.kids, kidIds, institution);
      for (const date of daysBetween(startOf(startDate), startOf(endDate))) {
        const place = { institutionId: institution.id, classId, date: dayText(date) };
        const open = openDay(data, place, { teacher, now, updateFromFunc });
        // Removing the entry, unlike storing null, lets the announced state count again.
        for (const id of kidIds) delete open.states[id];
        // Holds for the whole class on that day, including kids who are not in kidIds: with it,
        // those without an announcement are present, otherwise they have no state.
        open.isFilled = autoFill;
      }
      return [1];
    },
  }),

  operation('GET /api/teaching/v4/attendance/kid/:kidId/sum', {
    query: { year: json(number), daycareStage: json(number) },
    answer: ({ data, institution, now, params: { kidId }, query: { year } }) => {
      const [kid] = findOwn(data.kids, [kidId], institution);
      // The school year runs from April to March: 2024 means 1 April 2024 to 31 March 2025, cut
      // off at yesterday. Before it has begun the list of days is empty and the sum too.
      const end = earlier(new Date(year + 1, 2, 31), dayFrom(now, -1));
      const days = daysBetween(new Date(year, 3, 1), end).filter(isSchoolDay);
      const attendSum: Record<number, number> = {};
      for (const date of days) {
        // A day without any state counts as attended, so the counts add up to educationDays.
        const state = (kid && stateOn(data, kid, dayText(date))) ?? attendState.attend;
        attendSum[state] = (attendSum[state] ?? 0) + 1;
      }
      return { data: { educationDays: days.length, attendSum } };
    },
  }),
];
