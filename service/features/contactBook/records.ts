/*
 * Generates contact book pages for the kids of each class over a span of days that ends today.
 * createPages walks days, then classes, then the kids enrolled on that day, and for each kid may
 * write a parents' page and a teachers' page. Its inner write picks the items that the kid's grade
 * uses for that side, and createValue fills each item by its type. The random draws share one
 * source, so adding, dropping or reordering a draw changes what later steps receive.
 */
import type {
  ContactBookItem,
  ContactBookItemValue,
  ContactBookRecord,
} from '@/features/contactBook/types';
import { dayFrom, dayText, earlier } from '../../data/dates.ts';
import type { Kid } from '../../data/kids.ts';
import { isEnrolled } from '../../data/people.ts';
import type { Random } from '../../data/random.ts';
import type { Start } from '../../data/shared.ts';
import { sampleUrl } from '../../samples.ts';
import {
  createGradeItems,
  createGradeSettings,
  createItems,
  itemTarget,
  itemType,
} from './items.ts';
import { activitiesOf, homes, wishes } from './samples.ts';

/** The numbers of the service. */
export const recordType = { parent: 1, teacher: 2 } as const;

export interface PageOfBook extends Omit<ContactBookRecord, 'recordId'> {
  id: number;
  institutionId: number;
  kidId: number;
  /** "yyyy-MM-dd" */
  date: string;
}

/**
 * Today is counted in: the offsets run from -20 to 0.
 */
const DAYS = 21;
const PHOTOS = 48;

/**
 * Pads to two places, so that clock(6, 0) gives "06:00".
 */
const twoDigits = (value: number) => String(value).padStart(2, '0');
const clock = (hour: number, minute: number) => `${twoDigits(hour)}:${twoDigits(minute)}`;

/** The words and pictures that go with the day; the rest follows from the kind of the item. */
interface Story {
  /**
   * Goes into the built-in text items, for parents and teachers alike.
   */
  summary: string;
  pictures: number;
  institution: { id: number };
}

/**
 * The draw is in whole tenths of a degree, and toFixed keeps the last zero: 370 becomes "37.0",
 * 365 becomes "36.5".
 */
function takeTemperature(random: Random, recordTime: string) {
  const isWarm = random.chance(0.12);
  const tenths = isWarm ? random.between(370, 377) : random.between(361, 369);
  return { value: (tenths / 10).toFixed(1), recordTime };
}

/**
 * Sleep at home runs over midnight, so its endTime, such as "06:15", is smaller than its
 * startTime, such as "21:30". Other ranges lie within one day, from shortly after 12 to shortly
 * after 14.
 */
function createRange(random: Random, item: ContactBookItem) {
  if (item.builtInName !== 'parentSleep')
    return {
      startTime: clock(12, random.pick([20, 30, 45])),
      endTime: clock(14, random.pick([15, 30, 40])),
    };
  return {
    startTime: clock(random.pick([20, 21]), random.pick([0, 15, 30, 45])),
    endTime: clock(6, random.pick([0, 15, 30, 45])),
  };
}

/**
 * Gives the list of values for one item. An empty list means that nothing was filled in, and write
 * stores it as "[]" rather than leaving the item out.
 */
function createValue(
  random: Random,
  item: ContactBookItem,
  isParent: boolean,
  { summary, pictures, institution }: Story,
): ContactBookItemValue {
  // A function, so that hour and minute are drawn only for the items that record a time. Minutes
  // are multiples of five: a draw of 7 gives 35.
  const time = () => clock(isParent ? 7 : random.pick([9, 10, 14]), random.between(0, 11) * 5);
  switch (item.type) {
    case itemType.text:
      // Three cases in this order: a built-in text takes the summary, another text of a parent
      // names the family member who writes, and another text of a teacher is mostly left empty.
      if (item.builtInName) return [{ value: summary }];
      if (isParent) return [{ value: random.pick(['母', '母', '父', '祖母']) }];
      return random.chance(0.15) ? [{ value: random.pick(wishes) }] : [];
    case itemType.image: {
      // Image items that are not built in get no pictures. For the others the photo numbers follow
      // one another: with 3 pictures, first is at most 45 and the last photo at most 47, within
      // PHOTOS.
      const count = item.builtInName ? pictures : 0;
      const first = random.between(1, PHOTOS - count);
      return Array.from({ length: count }, (_, index) => {
        const url = sampleUrl(institution, 'contact-book', `photo-${first + index}.jpg`);
        return { imageUrl: url, thumbUrl: url };
      });
    }
    case itemType.choice: {
      // The first option stands in the list twice and so comes up more often: options A, B and C
      // are drawn from A, A, B, C. Without options the value is an empty text.
      const value = random.pick([item.options?.[0] ?? '', ...(item.options ?? [])]);
      // With a recordTimeOption of 0 the choice is always filled and carries no time. Otherwise it
      // may stay empty, and when filled it has its time.
      if (item.recordTimeOption === 0) return [{ value }];
      return random.chance(0.6) ? [{ value, recordTime: time() }] : [];
    }
    case itemType.range:
      return [createRange(random, item)];
    case itemType.temperature:
      return [takeTemperature(random, time())];
    default:
      return [];
  }
}

/** How the teachers' page of today stands: some are written ahead, and wait for the evening. */
function createState(random: Random, date: Date, isToday: boolean, hour?: string | null) {
  // Drawn before the cases part, so each call takes this number even if the page turns out to be a
  // draft. The text is in UTC, as toISOString writes it.
  const published = dayFrom(date, 0, 16, random.between(0, 59)).toISOString();
  // A few pages of former days stay drafts and have no publicTime; the others count as published
  // in the hour from 16:00.
  if (!isToday)
    return random.chance(0.03) ? { isDraft: true } : { isDraft: false, publicTime: published };
  // Today's page is a draft in either case. If the grade has a publishing hour, about half of the
  // drafts carry it as publicTime: "18:30" is split into 18 and 30 and set on this date.
  if (hour && random.chance(0.5)) {
    const [hours, minutes] = hour.split(':').map(Number);
    return { isDraft: true, publicTime: dayFrom(date, 0, hours, minutes).toISOString() };
  }
  return { isDraft: true };
}

/** The pages of the last three weeks. Of today's, the parents' have come and the first drafts are written. */
export function createPages({ random, today, ...start }: Start) {
  // The item lists and settings are built once and then looked up for each page. They get start
  // without random and today, which were taken out of it above.
  const items = createItems();
  const settings = createGradeSettings(start);
  const gradeItems = createGradeItems(start);
  const pages: PageOfBook[] = [];

  // Adds one page for one side of the book. What rest holds is spread in last, so it adds the
  // times, names and draft state that differ between parents and teachers.
  function write(kid: Kid, date: Date, target: number, story: Story, rest: Partial<PageOfBook>) {
    const gradeId = start.classes.find(({ id }) => id === kid.classId)?.gradeId;
    const grade = gradeItems.find((it) => it.gradeId === gradeId && it.target === target);
    // A grade without an item list for this side gets no page. As ids follow pages.length, such a
    // skip leaves no gap: the first page pushed is 700001, the next 700002.
    if (!grade) return;
    const isParent = target === itemTarget.parent;
    pages.push({
      id: 700_001 + pages.length,
      institutionId: kid.institutionId,
      kidId: kid.id,
      date: dayText(date),
      type: isParent ? recordType.parent : recordType.teacher,
      items: items
        .filter(({ id, stopped }) => !stopped && grade.itemIds.includes(id))
        .map((item) => ({
          contactBookItemId: item.id,
          value: JSON.stringify(createValue(random, item, isParent, story)),
        })),
      ...rest,
    });
  }

  // The oldest day comes first, so ids rise with the date.
  for (let offset = 1 - DAYS; offset <= 0; offset++) {
    const date = dayFrom(today, offset);
    // Day 0 is Sunday; Saturdays do have pages.
    if (date.getDay() === 0) continue;
    const isToday = offset === 0;
    for (const { id: classId, gradeId, institutionId } of start.classes) {
      const setting = settings.find((it) => it.gradeId === gradeId);
      const age = start.grades.find(({ id }) => id === gradeId)?.age ?? 0;
      const staff = start.teachers.filter(({ classIds }) => classIds.includes(classId));
      // Drawn once for each class and day, so the teachers' pages of classmates tell of the same
      // activity and differ in the sentence about the child.
      const activity = random.pick(activitiesOf(age));
      // Enrolment is asked for the day of the page, not for today, so a kid has pages only for
      // days on which they were enrolled.
      const kids = start.kids.filter(
        (kid) => kid.classId === classId && isEnrolled(kid, dayText(date)),
      );
      // Without a setting, or with one that is not in use, the class gets no pages at all that
      // day.
      for (const kid of setting?.isUsed ? kids : []) {
        const institution = { id: institutionId };
        if (random.chance(0.8)) {
          const sent = earlier(dayFrom(date, 0, 7, random.between(0, 59)), today).toISOString();
          const pictures = random.chance(0.12) ? random.between(1, 3) : 0;
          write(
            kid,
            date,
            itemTarget.parent,
            { summary: random.pick(homes), pictures, institution },
            {
              publicTime: sent,
              guardianName: kid.contacts[0]?.name,
            },
          );
        }
        // On former days nearly every kid has a teachers' page; of today's, fewer than half are
        // written.
        if (random.chance(isToday ? 0.4 : 0.93)) {
          const written = earlier(dayFrom(date, 0, 14, random.between(0, 59)), today).toISOString();
          const pictures = random.chance(0.3) ? random.between(1, 4) : 0;
          // The sentence on the day and the one on the child are joined without a space.
          const summary = `${activity.day}${random.pick(activity.child)}`;
          write(
            kid,
            date,
            itemTarget.teacher,
            { summary, pictures, institution },
            {
              submissionTime: written,
              teacherName: random.pick(staff).name,
              ...createState(random, date, isToday, setting?.schedulePublicTime),
            },
          );
        }
      }
    }
  }
  return pages;
}
