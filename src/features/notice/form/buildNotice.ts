import { toReceiverClasses } from '@/components/selectors/ClassSelector';
import type { CocKid } from '@/core/records/classes';
import type { ContextInstitution, ContextTeacher } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import {
  type NewNotice,
  type NoticeContentBlock,
  NoticeReceiveType,
  NoticeStatus,
  type TextBlock,
} from '../types';
import type { NoticeForm } from './noticeForm';

const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
const escape = (text: string) => text.replace(/[&<>"]/g, (char) => escapes[char] ?? char);

const toHtml = ({ type, content }: NoticeContentBlock) =>
  type === 'text'
    ? `<p>${escape(content).replaceAll('\n', '<br>')}</p>`
    : `<p><img src= "${escape(content.url)}"></p>`;

const isText = (block: NoticeContentBlock): block is TextBlock => block.type === 'text';

/** Texts that were left empty do not count. */
export const getValidContentList = (blocks: readonly NoticeContentBlock[]) =>
  blocks.filter((block) => !isText(block) || block.content.trim() !== '');

/** The body in the three forms that its readers want. */
function fillNoticeContentList(blocks: readonly NoticeContentBlock[]) {
  const contentList = getValidContentList(blocks);
  const texts = contentList.filter(isText);
  return {
    content: contentList.map(toHtml).join(''),
    textContent: texts.map(({ content }) => `${content}\r\n`).join(''),
    contentList,
  };
}

interface BuildOptions {
  institution: ContextInstitution;
  teacher: ContextTeacher;
  noticeId?: number;
  form: NoticeForm;
  isSaveAsDraft: boolean;
  /** Whose families get it. */
  kids: readonly CocKid[];
}

function getStatus({ schedule }: NoticeForm, isSaveAsDraft: boolean) {
  if (isSaveAsDraft) return NoticeStatus.Draft;
  return schedule.isAuto ? NoticeStatus.Scheduled : NoticeStatus.Sent;
}

/** The notice as the service wants it; its attachments are settled later. */
export function buildNotice({
  institution,
  teacher,
  noticeId,
  form,
  isSaveAsDraft,
  kids,
}: BuildOptions): NewNotice {
  const { labelIds, importance, rangeType, title, attachments } = form;
  const { isAuto, sendTime } = form.schedule;
  const { receiveType, cocs } = form.receivers;
  return {
    id: noticeId,
    noticeType: 'notice',
    labelIds,
    status: getStatus(form, isSaveAsDraft),
    isAuto,
    sendTime: isAuto ? sendTime.getTime() : undefined,
    importance,
    title: title.trim(),
    ...fillNoticeContentList(form.contentList),
    attachments,
    institutionId: institution.id,
    institutionName: institution.shortName,
    institutionLogo: institution.logo,
    sender: { teacherId: teacher.id, teacherName: teacher.name },
    receiveType,
    rangeType,
    receiverClass: toReceiverClasses(receiveType === NoticeReceiveType.Class ? cocs : undefined),
    receiverStudent: kids.map(({ id, name, nickName }) => {
      return { kidId: id, kidName: name, nickName };
    }),
  };
}

/** Why the notice cannot be saved as it is, as a text key. */
export function findMistake(notice: NewNotice): string | undefined {
  if (notice.receiverStudent.length === 0) {
    return notice.receiveType === NoticeReceiveType.Class
      ? i18nKeys.NOTICE_SEND_NO_CLASS_KID
      : i18nKeys.NOTICE_SEND_NO_KID;
  }
  if (notice.title === '' || notice.contentList.length === 0) return i18nKeys.NOTICE_SEND_REQUIRE;
  const isPast = notice.sendTime !== undefined && notice.sendTime <= Date.now();
  return isPast ? i18nKeys.NOTICE_TIME_ERR : undefined;
}
