/*
 * Answers the requests about the contact book: its items and settings, the lists by class, one
 * kid's day, and the writing, publishing and deleting of teachers' pages. No timer turns a
 * scheduled page public; each operation that depends on the state asks isDraftAt with the time of
 * the request. Operations that change a page therefore compare the state the caller assumes with
 * the present one, and answer that it has changed if they disagree. Checks come before the first
 * change, so a failed request leaves the pages as they were.
 */
import type { ContactBookKidDay } from '@/features/contactBook/types';
import { operation } from '../../operations.ts';
import { findOne, findOwn, newId, ofInstitution, omit } from '../../records.ts';
import { day, flag, instant, listOf, number, oneOf, optional, WrongRequest } from '../../shapes.ts';
import {
  bookKid,
  bookRecord,
  checkClasses,
  checkSaved,
  checkTime,
  createRows,
  findPage,
  isDraftAt,
  listBody,
  saveBody,
} from './forms.ts';
import { createGradeItems, createGradeSettings, createItems } from './items.ts';
import { createPages, recordType } from './records.ts';

/**
 * The keys are the names under which the operations find these lists in data.
 */
export const records = {
  contactBookItems: createItems,
  contactBookGradeItems: createGradeItems,
  contactBookGradeSettings: createGradeSettings,
  contactBookPages: createPages,
};

const path = '/api/teaching/v4/contact-book/zt';
/**
 * Returned as ordinary answers with success false, unlike a WrongRequest, which is thrown.
 */
const notFound = { success: false, msgKey: 'CONTACT_BOOK_RECORD_NOT_FOUND' };
const hasChanged = { success: false, msgKey: 'CONTACT_BOOK_RECORD_STATUS_HAS_CHANGED' };

export const operations = [
  operation(`GET ${path}/item/list`, { answer: ({ data }) => ({ data: data.contactBookItems }) }),

  operation(`GET ${path}/grade-item/list`, {
    answer: ({ data, institution }) => {
      // Grade items carry a gradeId but no institutionId, so the institution's grades decide which
      // are its own.
      const grades = ofInstitution(data.grades, institution).map(({ id }) => id);
      return { data: data.contactBookGradeItems.filter(({ gradeId }) => grades.includes(gradeId)) };
    },
  }),

  operation(`GET ${path}/grade-setting`, {
    answer: ({ data, institution }) => {
      const grades = ofInstitution(data.grades, institution).map(({ id }) => id);
      const own = data.contactBookGradeSettings.filter(({ gradeId }) => grades.includes(gradeId));
      return { data: own };
    },
  }),

  operation(`POST ${path}/record/parent/list/v2`, {
    body: { ...listBody, status: optional(oneOf(1, 2)) },
    answer: ({ data, institution, now, body }) => {
      checkClasses(data, body.classIds, institution);
      // The body's status passes through to createRows; left out, it lists all kids of the
      // classes.
      return { data: createRows(data, now, { ...body, type: recordType.parent }) };
    },
  }),

  operation(`POST ${path}/record/teacher/list/v2`, {
    body: { ...listBody, status: optional(oneOf(1, 2, 3)) },
    answer: ({ data, institution, now, body }) => {
      checkClasses(data, body.classIds, institution);
      return { data: createRows(data, now, { ...body, type: recordType.teacher }) };
    },
  }),

  operation(`POST ${path}/record/detail/v2`, {
    body: { kidId: number, day },
    answer: ({ data, institution, now, body }) => {
      const kid = findOne(data.kids, body.kidId, institution);
      if (!kid) return { data: null };
      // Takes pages of both types, so the parent's and the teacher's page of the day come
      // together.
      const pages = data.contactBookPages.filter(
        ({ kidId, date }) => kidId === body.kidId && date === body.day,
      );
      return {
        data: {
          kid: bookKid(data, kid),
          records: pages.map((page) => bookRecord(page, now)),
        } satisfies ContactBookKidDay,
      };
    },
  }),

  operation(`POST ${path}/record/v2`, {
    body: saveBody,
    answer: ({ data, teacher, institution, now, body }) => {
      const [kid] = findOwn(data.kids, [body.kidId], institution);
      const msgKey = kid && checkSaved(data, body, kid);
      if (msgKey) return { success: false, msgKey };
      // One teacher's page for each kid and day; a second has to go through PUT.
      if (findPage(data, body.kidId, body.day, recordType.teacher))
        return { success: false, msgKey: 'CONTACT_BOOK_RECORD_DUPLICATE' };
      // Stored as a draft in any case. If a publicTime came with it, isDraftAt makes the page
      // public from that moment. The day is kept under the name date.
      data.contactBookPages.push({
        ...omit(body, 'day', 'isPublic'),
        id: newId(data.contactBookPages),
        institutionId: institution.id,
        date: body.day,
        isDraft: true,
        submissionTime: now.toISOString(),
        teacherName: teacher.name,
      });
      return { success: true };
    },
  }),

  operation(`PUT ${path}/record/v2`, {
    body: { id: number, ...saveBody },
    answer: ({ data, institution, now, body }) => {
      const [kid] = findOwn(data.kids, [body.kidId], institution);
      const msgKey = kid && checkSaved(data, body, kid);
      if (msgKey) return { success: false, msgKey };
      const page = findOne(data.contactBookPages, body.id, institution);
      if (!page) return notFound;
      // A page cannot be moved to another kid or day by saving it.
      if (page.kidId !== body.kidId || page.date !== body.day)
        throw new WrongRequest(`${body.id} is the page of another kid or day`);
      // A public page comes with the time at which it went out, a draft with one to come or with none.
      const wasPublic = body.publicTime !== undefined && new Date(body.publicTime) <= now;
      // The two must be opposites. With 17:00 planned, a save at 16:00 gives false and a draft,
      // which is fine. The same save at 17:01 gives true and no draft, also fine. One without a
      // time at 17:01 gives false and no draft, so the caller's view is out of date.
      if (wasPublic === isDraftAt(page, now)) return hasChanged;
      page.items = body.items;
      // A public page keeps the time it went out. A draft takes the new plan, and a missing time
      // clears the old one.
      if (!wasPublic) page.publicTime = body.publicTime;
      return { success: true };
    },
  }),

  operation(`DELETE ${path}/record/:id`, {
    answer: ({ data, institution, params }) => {
      const page = findOne(data.contactBookPages, params.id, institution);
      // Compares by identity; if no page was found, all remain and the answer is notFound.
      data.contactBookPages = data.contactBookPages.filter((other) => other !== page);
      return page ? { success: true } : notFound;
    },
  }),

  operation(`POST ${path}/publish`, {
    body: { recordIds: listOf(number), isPublic: flag, publicTime: optional(instant) },
    answer: ({ data, institution, now, body }) => {
      checkTime(body);
      const pages = body.recordIds.map((id) => findOne(data.contactBookPages, id, institution));
      // All or nothing: one missing page, or one already in the wanted state, stops the request
      // before any page changes. Publishing needs drafts, taking back needs public pages.
      if (pages.some((page) => !page || isDraftAt(page, now) !== body.isPublic)) return hasChanged;
      // Three cases follow. Public without a time goes out now and records now as publicTime.
      // Public with a time stays a draft until then. Not public becomes a draft with no time, so
      // nothing publishes it later.
      const isAtOnce = body.isPublic && body.publicTime === undefined;
      for (const page of pages) {
        // The check above has already ruled this out; the line narrows the type.
        if (!page) continue;
        page.isDraft = !isAtOnce;
        page.publicTime = isAtOnce ? now.toISOString() : body.publicTime;
      }
      return { success: true };
    },
  }),
];
