/*
 * Marks applications as published and adds one notice addressed to the named kids. The ids in
 * `snapIdList` get a date, and on request so does whatever else is waiting for those kids. The
 * notice comes last and in any case, even when no application was left to mark.
 */
import type { NurseryData } from '../../data/index.ts';
import type { Institution } from '../../data/institutions.ts';
import type { Teacher } from '../../data/teachers.ts';
import { newId } from '../../records.ts';
import type { Shaped } from '../../shapes.ts';
import type { publication } from './forms.ts';
import { snapStatus } from './items.ts';
import type { DaySnap } from './snaps.ts';

interface Sender {
  teacher: Teacher;
  institution: Institution;
  now: Date;
}

/** Shows the parents the results, and sends them a notice about it. */
export function publishResults(
  data: NurseryData,
  body: Shaped<typeof publication>,
  { teacher, institution, now }: Sender,
) {
  const { snapIdList, kidIdList, isPublishSnapForChildren, noticeTextContent: content } = body;
  // Taken once, so the applications and the notice carry the same time.
  const time = now.toISOString();
  // A result waits when it is decided but has no date yet. Cancelled applications count as decided
  // too, since only `applying` is left out.
  const isWaiting = ({ kidId, status, publicDate }: DaySnap) =>
    kidIdList.includes(kidId) && status !== snapStatus.applying && !publicDate;
  for (const snap of data.applySnaps) {
    if (snapIdList.includes(snap.id) || (isPublishSnapForChildren && isWaiting(snap))) {
      snap.publicDate = time;
    }
  }
  // The notice goes by kid, not by application: a kid with three published results is listed once.
  const kids = data.kids.filter(({ id }) => kidIdList.includes(id));
  data.notices.push({
    id: newId(data.notices),
    institutionId: institution.id,
    status: 1,
    isAuto: false,
    importance: 0,
    labelIds: [],
    title: body.noticeTitle,
    content: `<p>${content.replaceAll('\n', '<br>')}</p>`,
    contentList: [{ type: 'text', content }],
    attachments: [],
    sender: { teacherId: teacher.id, teacherName: teacher.name },
    receiveType: 0,
    rangeType: 1,
    receiverClass: { all: false, classList: { normalList: [], interestList: [] } },
    receiverStudent: kids.map(({ id, name, nickName }) => {
      return { kidId: id, kidName: name, nickName };
    }),
    createTime: time,
    sendTime: time,
    updateTime: time,
    seals: {},
  });
}
