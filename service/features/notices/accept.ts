/*
 * Turns a written notice into what is stored, for new and changed notices alike. accept checks and
 * converts without touching the stored data, so a notice that is turned away leaves nothing
 * behind. seal comes second, as it needs the finished notice with its id and receivers.
 */
import { may } from '../../data/rights.ts';
import { findOwn, omit } from '../../records.ts';
import { refuse } from '../../refusals.ts';
import { type Shaped, WrongRequest } from '../../shapes.ts';
import type { Visit } from './answers.ts';
import type { newNotice } from './forms.ts';
import { type Notice, planSeals } from './records.ts';

type Written = Shaped<typeof newNotice>;

/** Checks what the app has written, and gives what is stored of it. */
export function accept(body: Written, { data, institution, teacher, now }: Visit) {
  const { receiverStudent, receiverClass, labelIds, status, isAuto, sendTime, attachments } = body;
  const { normalList, interestList } = receiverClass.classList;
  const ids = (list: { classId: number }[]) => list.map(({ classId }) => classId);
  findOwn(data.classes, ids(normalList), institution);
  findOwn(data.clubs, ids(interestList), institution);
  findOwn(data.noticeLabels, labelIds, institution);
  const kidIds = receiverStudent.map(({ kidId }) => kidId);
  findOwn(data.kids, kidIds, institution);
  if (kidIds.length === 0) throw new WrongRequest('A notice needs somebody who gets it.');
  if (!may(teacher, '園のお知らせ_作成')) throw new WrongRequest('May not write notices.', 403);
  if (body.sender.teacherId !== teacher.id) throw new WrongRequest('Somebody else is the sender.');
  // A time is there exactly when isAuto is set, and status 2 needs both. Status 0 may carry a time
  // too.
  if (isAuto !== (sendTime !== undefined) || (status === 2 && !isAuto)) {
    throw new WrongRequest('A time belongs to notices that are sent at a set time.');
  }
  // A time equal to now is already too late.
  if (sendTime !== undefined && sendTime <= now.getTime()) refuse('NOTICE_WRONG_SCHEDULE_TIME');
  // The check above ensures a time when isAuto is set, so the 0 is there for the types alone.
  // Otherwise status 1 is sent now, and the rest has no time.
  const sent = isAuto ? new Date(sendTime ?? 0) : status === 1 ? now : null;
  const stored = omit(
    body,
    'noticeType',
    'textContent',
    'institutionId',
    'institutionName',
    'institutionLogo',
  );
  return {
    ...stored,
    attachments: attachments.map(({ fileName, url = '', size }) => ({ fileName, url, size })),
    sendTime: sent?.toISOString() ?? null,
    updateTime: now.toISOString(),
  };
}

export const seal = (notice: Notice, now: Date) => {
  // Replaces all seals. A notice that is not sent gets none; sendDue plans them once its time has
  // come.
  notice.seals = notice.status === 1 ? planSeals(notice.id, notice.receiverStudent, now) : {};
};
