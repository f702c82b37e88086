import { isStoredSince } from '@/common/dates';
import { isSame } from '@/common/isSame';
import { Refusal } from '@/core/http';
import { i18nKeys } from '@/i18n';
import { getDetail, list } from '../api';
import { getEditRefusal } from '../noticeState';
import type { NewNotice, NoticeRecord } from '../types';

const lostFor = new Set<string | undefined>([
  'NOTICE_STATUS_INVALID',
  'NOTICE_NOT_EXISTS',
  i18nKeys.NOTICE_SENT_CAN_NOT_EDIT,
  i18nKeys.NOTICE_PC_DRAFT_CAN_NOT_EDIT,
  i18nKeys.NOTICE_PC_SCHEDULE_CAN_NOT_EDIT,
]);

/** Whether a stored notice can never be saved again. */
export const isLost = (error: Error | null) =>
  error instanceof Refusal && lostFor.has(error.msgKey);

/** The notice as it is by now, unless it can no longer be edited here. */
export async function readNewest(id: number): Promise<NoticeRecord> {
  const newest = await getDetail(id);
  const msgKey = getEditRefusal(newest);
  if (!newest || msgKey) throw new Refusal({ msgKey });
  return newest;
}

/** Whether the new notice has been taken since then, though no answer came: families must not get it twice. */
export async function hasArrived(notice: NewNotice, since: number): Promise<boolean> {
  const { status, title, content, receiverStudent } = notice;
  const sort = { property: 'createTime', value: 'desc' } as const;
  const [newest] = await list({ status, keyword: title, sort }, { pageNum: 0, pageSize: 1 });
  const stored = newest && (await getDetail(newest.id));
  if (!stored || !isStoredSince(stored.createTime, since)) return false;
  const toIds = (kids: readonly { kidId: number }[]) => kids.map(({ kidId }) => kidId);
  return isSame(
    { title: stored.title, content: stored.content, kids: toIds(stored.receiverStudent) },
    { title, content, kids: toIds(receiverStudent) },
  );
}
