/*
 * Holds the rules that the operations of the contact book share: how pages and kids look when sent
 * out, which rows a class list has, and what a saved page must contain. Whether a page is a draft
 * is worked out from the time of the request by isDraftAt, and both the record sent and its status
 * rest on that. Malformed requests are thrown as WrongRequest, whereas a grade without a usable
 * setting is reported by a returned key.
 */
import type {
  ContactBookKid,
  ContactBookKidRow,
  ContactBookRecord,
} from '@/features/contactBook/types';
import type { NurseryData } from '../../data/index.ts';
import type { Kid } from '../../data/kids.ts';
import { placeOf } from '../../data/people.ts';
import { findOwn, omit, pick } from '../../records.ts';
import {
  anything,
  day,
  flag,
  instant,
  json,
  listOf,
  number,
  oneOf,
  optional,
  type Shaped,
  text,
  WrongRequest,
} from '../../shapes.ts';
import { leavesOn } from '../leaves/attendance.ts';
import { itemTarget } from './items.ts';
import { type PageOfBook, recordType } from './records.ts';

export const bookKid = (data: NurseryData, kid: Kid): ContactBookKid => ({
  ...pick(kid, 'id', 'name', 'furiGana', 'avatar', 'gender'),
  ...pick(kid, 'enrollmentDate', 'withdrawDate', 'graduateDate'),
  gradeId: placeOf(data, kid).grade?.id ?? 0,
});

/** A page whose time has come is published, though nobody has touched it. */
export const isDraftAt = ({ isDraft = false, publicTime }: PageOfBook, now: Date) =>
  isDraft && !(publicTime && new Date(publicTime) <= now);

/**
 * The stored isDraft may still be true after the hour has passed, so for teachers' pages the
 * computed value replaces it. With publicTime at 17:00 it is true at 16:59 and false from 17:00
 * on.
 */
export const bookRecord = (page: PageOfBook, now: Date): ContactBookRecord => ({
  ...omit(page, 'id', 'institutionId', 'kidId'),
  recordId: page.id,
  ...(page.type === recordType.teacher && { isDraft: isDraftAt(page, now) }),
});

/**
 * Kid, day and type together identify a page; creating one looks here first to avoid a second.
 */
export const findPage = (
  data: NurseryData,
  kidId: number,
  date: string,
  type: PageOfBook['type'],
) =>
  data.contactBookPages.find(
    (page) => page.kidId === kidId && page.date === date && page.type === type,
  );

/**
 * 1 means no page, 2 a parent's page or a teacher's draft, 3 a published teacher's page. A
 * parent's page never reaches 3.
 */
const statusOf = (record?: ContactBookRecord) => {
  if (!record) return 1;
  return record.type === recordType.parent || record.isDraft ? 2 : 3;
};

export const listBody = { day, classIds: listOf(number) };
interface ListRequest extends Shaped<typeof listBody> {
  type: PageOfBook['type'];
  status?: number | undefined;
}

/**
 * Pages are narrowed to the day and type first, so the kid's id alone finds the right one below.
 */
export function createRows(data: NurseryData, now: Date, { type, status, ...body }: ListRequest) {
  const pages = data.contactBookPages.filter(
    (page) => page.date === body.day && page.type === type,
  );
  return data.kids
    .filter(({ classId }) => classId !== null && body.classIds.includes(classId))
    .filter(({ withdrawDate }) => withdrawDate === null || withdrawDate >= body.day)
    .flatMap((kid): ContactBookKidRow[] => {
      const page = pages.find(({ kidId }) => kidId === kid.id);
      const record = page && bookRecord(page, now);
      // A kid without a page still gets a row, with no record in it, if the status asked for is 1
      // or left out.
      if (status !== undefined && status !== statusOf(record)) return [];
      const [leave] = leavesOn(data, kid.id, body.day);
      return [
        {
          kid: bookKid(data, kid),
          ...(record && { record }),
          ...(leave && { leave: pick(leave, 'content') }),
        },
      ];
    });
}

/** Besides classes of kids, the entries that stand for whole grades. */
export function checkClasses(data: NurseryData, classIds: number[], institution: { id: number }) {
  // The entries handed out by the class selection, such as 9012 for grade 12. They are no classes,
  // so they are taken out before the lookup.
  const entries = data.grades.map(({ id }) => id + 9000);
  findOwn(
    data.classes,
    classIds.filter((id) => !entries.includes(id)),
    institution,
  );
  // Tests the list as given, so one made up of grade entries alone passes.
  if (classIds.length === 0) throw new WrongRequest('body.classIds is empty');
}

export const saveBody = {
  kidId: number,
  day,
  type: oneOf(recordType.teacher),
  items: listOf({ contactBookItemId: number, value: text }),
  isPublic: flag,
  publicTime: optional(instant),
};
type Saved = Shaped<typeof saveBody>;

export function checkTime({ isPublic, publicTime }: Pick<Saved, 'isPublic' | 'publicTime'>) {
  if (!isPublic && publicTime !== undefined)
    throw new WrongRequest('body.publicTime belongs to what will be public');
}

/** Each item of the grade comes once, in its order; gives the key of a refusal. */
export function checkSaved(data: NurseryData, { items, ...body }: Saved, kid: Kid) {
  checkTime(body);
  const gradeId = placeOf(data, kid).grade?.id;
  const setting = data.contactBookGradeSettings.find((it) => it.gradeId === gradeId);
  // An unused setting counts the same as none.
  if (!setting?.isUsed) return 'GRADE_SETTING_NOT_FOUND';
  const wanted = data.contactBookGradeItems.find(
    (it) => it.gradeId === gradeId && it.target === itemTarget.teacher,
  );
  // The order is that of code, not of id. For a grade under three the ids become 6 to 13: item 14
  // is listed there too, but is stopped.
  const ids = data.contactBookItems
    .filter(({ id, stopped }) => !stopped && wanted?.itemIds.includes(id))
    .sort((a, b) => a.code - b.code)
    .map(({ id }) => id);
  const given = items.map(({ contactBookItemId }) => contactBookItemId);
  // Comparing the joined text checks number, order and repeats at once: 6,8,7 or 6,7,7 both differ
  // from 6,7,8.
  if (ids.length === 0 || String(ids) !== String(given))
    throw new WrongRequest(`body.items should be of ${ids.join()}, but are of ${given.join()}`);
  // Each value is text holding a JSON list. The result is not kept; reading it is the check.
  for (const { value } of items) json(listOf(anything)).read(value, 'value');
  return undefined;
}
