/*
 * Lists, shows, deletes and stores the moments of an institution, as drafts or sent. Everything
 * works on data.moments, which is replaced by a new array on each change. A written moment goes
 * through checkWritten and the checks of sender and draft before it is stored with its planned
 * readings. On the way out, toRecord turns those plans into what has been read by now, so the
 * answers change with time although the stored moment does not.
 */
import type { MomentRecord } from '@/features/moment/types';
import type { NurseryData } from '../../data/index.ts';
import { may } from '../../data/rights.ts';
import { operation } from '../../operations.ts';
import { findOne, findOwn, ofInstitution, omit, pageOf, requireSame } from '../../records.ts';
import { refuse } from '../../refusals.ts';
import {
  flag,
  listOf,
  nullable,
  number,
  oneOf,
  optional,
  type Shaped,
  text,
  WrongRequest,
} from '../../shapes.ts';
import { createMoments, type Moment, planReadings, toMomentId } from './records.ts';

/** Photos and videos that the staff show to the families. */
export const records = { moments: createMoments };

const groups = listOf({ classId: number, name: text });
const written = {
  id: optional(text),
  classes4Sending: { all: flag, classList: { normalList: groups, interestList: groups } },
  kids4Sending: listOf({
    id: number,
    name: text,
    code: optional(nullable(text)),
    gender: optional(nullable(number)),
    avatar: optional(nullable(text)),
  }),
  images: listOf({
    id: number,
    url: text,
    thumb: optional(nullable(text)),
    imageSize: optional(nullable({ width: number, height: number })),
    index: number,
  }),
  videos: listOf({
    id: number,
    url: text,
    thumb: optional(nullable(text)),
    duration: optional(nullable(number)),
  }),
  remark: text,
  sender: { teacherId: number, teacherName: text },
  isDraft: flag,
  school: { schoolId: number },
};

/** Names a few; the app adds how many they are. */
function nameReceivers({ classes4Sending }: Moment, kids: { name: string }[]) {
  const { all, classList } = classes4Sending;
  if (all) return '全園児';
  // Classes and clubs go before kids; the kids are named only when no group was chosen. Three
  // names are all written out, while five become the first two with ほか behind them. No names give
  // an empty text.
  const classes = [...classList.normalList, ...classList.interestList];
  const names = (classes.length > 0 ? classes : kids).map(({ name }) => name);
  const [first, second] = names;
  return names.length > 3 ? `${first}、${second}ほか` : names.join('、');
}

/**
 * Turns a stored moment into what the app sees at the time now. The ids of the institution and the
 * kids and the planned readings are left out, because they come back in another form.
 */
function toRecord(moment: Moment, data: NurseryData, now: Date): MomentRecord {
  // A kid that is no longer in the data is dropped here, and so is missing from the total as well.
  const kids = moment.kidIds.flatMap((kidId) => data.kids.find(({ id }) => id === kidId) ?? []);
  const kids4Sending = kids.map(({ id, name, manageNo: code, gender, avatar }) => {
    const time = moment.readings[id];
    // Readings are planned ahead when a moment is sent, so one that lies after now must still look
    // unread. Both sides are ISO texts in UTC, whose order as text is their order in time.
    const readAt = time !== undefined && time <= now.toISOString() ? time : null;
    return { id, name, code, gender, avatar, readAt };
  });
  return {
    ...omit(moment, 'institutionId', 'kidIds', 'readings'),
    kids4Sending,
    school: { schoolId: moment.institutionId },
    receiverNames: nameReceivers(moment, kids),
    receiverReadCount: kids4Sending.filter(({ readAt }) => readAt !== null).length,
    receiverTotalCount: kids.length,
  };
}

/**
 * Throws on the first thing that does not fit and changes nothing, so it has to run before
 * anything is stored. The results of findOwn are dropped; the calls serve as checks that the ids
 * belong to this institution.
 */
function checkWritten(
  body: Shaped<typeof written>,
  data: NurseryData,
  institution: { id: number },
) {
  const { images, videos, kids4Sending, classes4Sending, school } = body;
  requireSame(school.schoolId, institution);
  const { normalList, interestList } = classes4Sending.classList;
  const idsIn = (list: { id: number }[]) => list.map(({ id }) => id);
  const idsOf = (list: { classId: number }[]) => list.map(({ classId }) => classId);
  findOwn(data.classes, idsOf(normalList), institution);
  findOwn(data.clubs, idsOf(interestList), institution);
  findOwn(data.kids, idsIn(kids4Sending), institution);
  if (kids4Sending.length === 0) throw new WrongRequest('A moment needs somebody who sees it.');
  // True when both kinds are there or neither is: 0 photos and 0 videos compare false with false
  // and are turned away, 5 photos and no video pass.
  const isMixed = images.length > 0 === videos.length > 0;
  if (isMixed || images.length > 30 || videos.length > 1) {
    throw new WrongRequest('A moment has 1 to 30 photos or one video.');
  }
  findOwn(data.album.pictures, idsIn(images), institution);
  findOwn(data.album.videos, idsIn(videos), institution);
  // The indexes must be 0, 1, 2 and so on, in the order of the list. The answer that stores the
  // moment drops them afterwards and relies on the list alone.
  if (images.some(({ index }, place) => index !== place)) {
    throw new WrongRequest('The photos are not in their order.');
  }
}

const path = '/api/sns/v4/moment/zt';

export const operations = [
  operation(`POST ${path}/new-list`, {
    body: {
      cocId: number,
      kidIds: listOf(number),
      page: number,
      pageSize: oneOf(10),
      isDraft: optional(oneOf(true)),
    },
    answer: ({ data, institution, body, now }) => {
      const { cocId, kidIds, page, pageSize, isDraft = false } = body;
      // A cocId of 0 stands for everybody, so kids beside it would contradict it.
      if (cocId === 0 && kidIds.length > 0) throw new WrongRequest('Everybody needs no kids.');
      // Drafts have no sendAt and are ordered by when they were first written.
      const timeOf = ({ sendAt, createAt }: Moment) => sendAt ?? createAt;
      const found = ofInstitution(data.moments, institution)
        .filter((moment) => moment.isDraft === isDraft)
        .filter(({ classes4Sending: { classList }, kidIds: own }) => {
          const chosen = [...classList.normalList, ...classList.interestList];
          // One match is enough: the chosen class or club was addressed, or one of the given kids
          // receives the moment. The kids matter for moments sent to single kids, which name no
          // class.
          return (
            cocId === 0 ||
            chosen.some(({ classId }) => classId === cocId) ||
            own.some((id) => kidIds.includes(id))
          );
        })
        .sort((a, b) => (timeOf(a) < timeOf(b) ? 1 : -1));
      // Whom a moment goes to stands in the moment itself.
      const toRow = (moment: Moment) => omit(toRecord(moment, data, now), 'kids4Sending');
      // Filtering and sorting come before the page is cut, and only the rows of that page are
      // converted.
      return { data: pageOf(found, page, pageSize).map(toRow) };
    },
  }),

  operation(`GET ${path}/:id{.+}`, {
    answer: ({ data, institution, params, now }) => {
      const moment = findOne(data.moments, params.id, institution);
      return { data: moment ? toRecord(moment, data, now) : null };
    },
  }),

  operation(`DELETE ${path}/:id{.+}`, {
    answer: ({ data, institution, teacher, params }) => {
      const moment = findOne(data.moments, params.id, institution);
      // Without a moment this is false, so a missing id is refused like somebody else's moment.
      // Who may manage gets a success for it, and the filter below then removes nothing.
      const isOwn = moment?.sender.teacherId === teacher.id && may(teacher, '動画チャンネル_作成');
      if (!may(teacher, '動画チャンネル_管理') && !isOwn) refuse('QK_NO_PERMISSION', 403);
      data.moments = data.moments.filter((other) => other !== moment);
      return { success: true };
    },
  }),

  operation(`POST ${path}`, {
    body: written,
    answer: ({ data, institution, teacher, body, now }) => {
      checkWritten(body, data, institution);
      if (!may(teacher, '動画チャンネル_作成')) throw new WrongRequest('May not write.', 403);
      if (body.sender.teacherId !== teacher.id) {
        throw new WrongRequest('Somebody else is the sender.');
      }
      const draft = body.id === undefined ? undefined : findOne(data.moments, body.id, institution);
      // These two cases are answered with a msgKey instead of an error, and nothing is stored: the
      // draft has been deleted meanwhile, or it has already been sent.
      if (body.id !== undefined && !draft) return { msgKey: 'DRAFR_BE_DELETEED' };
      if (draft && !draft.isDraft) return { msgKey: 'DRAFT_BE_SENDED' };

      const { images, isDraft, kids4Sending, ...kept } = omit(body, 'school');
      // A draft keeps its id and its createAt when it is saved again or sent. A new moment takes
      // its id from the current milliseconds.
      const id = draft?.id ?? toMomentId(now.getTime());
      const kidIds = kids4Sending.map((kid) => kid.id);
      const moment: Moment = {
        ...kept,
        id,
        institutionId: institution.id,
        images: images.map((image) => omit(image, 'index')),
        kidIds,
        isDraft,
        createAt: draft?.createAt ?? now.toISOString(),
        sendAt: isDraft ? null : now.toISOString(),
        readings: isDraft ? {} : planReadings(id, kidIds, now),
      };
      // Takes the old draft out and puts the new state at the end. Without a draft the filter
      // keeps everything, and the moment is simply added.
      data.moments = [...data.moments.filter((other) => other !== draft), moment];
      return {};
    },
  }),
];
