/*
 * Decides which notices a teacher sees and shapes them for lists and details. findVisible is the
 * way in: it first sends what is due, which changes the stored notices, and then filters by
 * rights. toSummary and toRecord share describeReceivers, which counts the seals up to now. Seals
 * are planned ahead, so the same notice shows more readers as time passes.
 */
import type { NoticeRecord, NoticeSummary } from '@/features/notice/types';
import type { NurseryData } from '../../data/index.ts';
import { may } from '../../data/rights.ts';
import { ofInstitution, omit } from '../../records.ts';
import { type Notice, planSeals } from './records.ts';

export interface Visit {
  data: NurseryData;
  institution: { id: number };
  teacher: { id: number; functionalityIds: number[]; classIds: number[]; clubIds: number[] };
  now: Date;
}

/** What waits for its time goes out when somebody looks; nobody could tell the difference. */
function sendDue({ notices }: NurseryData, now: Date) {
  for (const notice of notices) {
    const { status, isStuck, sendTime } = notice;
    // Stuck notices keep waiting even when their time is over. Times are ISO texts in UTC and
    // compare as text; one equal to now goes out.
    if (status !== 2 || isStuck || !sendTime || sendTime > now.toISOString()) continue;
    notice.status = 1;
    // Planned from the set time and not from now, so that a notice looked at hours later already
    // has the readers it would have had.
    notice.seals = planSeals(notice.id, notice.receiverStudent, new Date(sendTime));
  }
}

/** Leaders see every notice, others their own and those to the kids of their classes. */
export function findVisible({ data, institution, teacher, now }: Visit) {
  // Has to come before the filtering, or callers who look at the status would still find due
  // notices waiting.
  sendDue(data, now);
  const own = ofInstitution(data.notices, institution);
  if (may(teacher, '園のお知らせ_管理')) return own;
  const kids = data.kids.filter(
    ({ classId, clubIds }) =>
      (classId !== null && teacher.classIds.includes(classId)) ||
      clubIds.some((id) => teacher.clubIds.includes(id)),
  );
  // A kid counts through its class or through one of its clubs; a kid without a class can still
  // match by club.
  const kidIds = new Set(kids.map(({ id }) => id));
  return own.filter(
    ({ sender, receiverStudent }) =>
      sender.teacherId === teacher.id || receiverStudent.some(({ kidId }) => kidIds.has(kidId)),
  );
}

/**
 * A kid without a planned seal falls back to '~', which sorts after every digit and so stays later
 * than now.
 */
export const isSealed = ({ seals }: Notice, kidId: number, now: Date) =>
  (seals[kidId] ?? '~') <= now.toISOString();

/** What lists and details show of the receivers. */
function describeReceivers(notice: Notice, now: Date) {
  const { receiveType, receiverClass, receiverStudent } = notice;
  const { normalList, interestList } = receiverClass.classList;
  // Addressing everybody gives the one name 全園児 instead of a list of all groups.
  const groups = receiverClass.all ? [{ name: '全園児' }] : [...normalList, ...interestList];
  return {
    receiveName: receiveType
      ? groups.map(({ name }) => name)
      : receiverStudent.map(({ kidName }) => kidName),
    receiveCount: {
      allKidCount: receiverStudent.length,
      readCount: receiverStudent.filter(({ kidId }) => isSealed(notice, kidId, now)).length,
    },
  };
}

export const toSummary = (notice: Notice, now: Date): NoticeSummary => ({
  id: notice.id,
  title: notice.title,
  content: notice.content,
  importance: notice.importance,
  labelIds: notice.labelIds,
  sendTime: notice.sendTime,
  createTime: notice.createTime,
  hasAttachment: Boolean(notice.attachments?.length),
  ...describeReceivers(notice, now),
});

export function toRecord(notice: Notice, { kids }: NurseryData, now: Date): NoticeRecord {
  // A map by id, so the kids are not searched again for each receiver. A receiver who is no longer
  // among them gets an empty parent list.
  const phonesOf = new Map(kids.map(({ id, contacts }) => [id, contacts]));
  return {
    ...omit(notice, 'institutionId', 'seals', 'isStuck', 'receiverStudent'),
    ...describeReceivers(notice, now),
    receiverStudent: notice.receiverStudent.map((kid) => ({
      ...kid,
      nickName: kid.nickName ?? null,
      parent: (phonesOf.get(kid.kidId) ?? []).map(({ phone }) => ({ phone })),
    })),
  };
}
