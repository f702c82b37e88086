import { type BizLogContent, Operation } from '@/common/bizLog';
import { type DateLike, dateFormat } from '@/common/dates';
import { fmtReceiveName } from './noticeState';
import {
  NoticeEmailRange,
  NoticeImportance,
  NoticeReceiveType,
  NoticeStatus,
  type NewNotice,
  type NoticeRecord,
} from './types';

const STATUS_NAMES: Record<NoticeStatus, string> = {
  [NoticeStatus.Sent]: '送信済',
  [NoticeStatus.Draft]: '下書き',
  [NoticeStatus.Scheduled]: '予約送信',
};

const RANGE_NAMES: Record<NoticeEmailRange, string> = {
  [NoticeEmailRange.All]: '全員に送信',
  [NoticeEmailRange.Need]: '希望者だけに送信',
  [NoticeEmailRange.Not]: 'メールは送信しない',
};

const getSchedule = (notice: { isAuto: boolean; sendTime?: DateLike | null }): BizLogContent =>
  notice.isAuto ? { 予約送信: dateFormat(notice.sendTime ?? '', 'yyyy/MM/dd HH:mm:ss') } : {};

function getReceivers({ receiveType, receiverClass, receiverStudent }: NewNotice): BizLogContent {
  if (receiveType === NoticeReceiveType.Kid) {
    return { '宛先（園児）': fmtReceiveName(receiverStudent.map(({ kidName }) => kidName)) };
  }
  const { normalList, interestList } = receiverClass.classList;
  const names = [...normalList, ...interestList].map(({ name }) => name);
  return { '宛先（クラス）': fmtReceiveName(names) };
}

function getOperation(isEditPage: boolean, preStatus?: NoticeStatus) {
  if (!isEditPage) return Operation.add;
  return preStatus === NoticeStatus.Draft ? '下書き編集' : '予約送信編集';
}

/** What the institution reads about a notice that is saved. */
export const getNoticeUpsertLogContent = (
  notice: NewNotice,
  isEditPage: boolean,
  preStatus?: NoticeStatus,
): BizLogContent => ({
  操作: getOperation(isEditPage, preStatus),
  状態: STATUS_NAMES[notice.status],
  重要度: notice.importance === NoticeImportance.Normal ? '通常' : '緊急',
  ...getReceivers(notice),
  タイトル: notice.title,
  メール同時送信オプション: RANGE_NAMES[notice.rangeType],
  ...getSchedule(notice),
});

export const getNoticeDeleteLogContent = (
  notice: Pick<NoticeRecord, 'status' | 'title' | 'isAuto' | 'sendTime'>,
): BizLogContent => ({
  操作: Operation.delete,
  状態: STATUS_NAMES[notice.status],
  タイトル: notice.title,
  ...getSchedule(notice),
});
