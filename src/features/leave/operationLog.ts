import { Module } from '@/common/bizLog';
import { dateFormat, type DateLike } from '@/common/dates';
import type { LogEntry } from '@/core/query';
import { getLeaveContentTextMessageKey, type LeaveRecord } from '@/core/records/leave';
import { store } from '@/core/store';
import { translate } from '@/i18n/translate';

type LoggedLeave = Pick<LeaveRecord, 'kidName' | 'content' | 'leaveStartDate' | 'leaveEndDate'>;

const formatTime = (date: DateLike) => dateFormat(date, 'yyyy/MM/dd HH:mm');

/** What the operation log tells of a change. */
export const toLogEntry = (operation: string, label: string, leave: LoggedLeave): LogEntry => ({
  module: Module.leave,
  operation,
  content: {
    操作: label,
    園児: leave.kidName,
    内容: translate(store.getState().lang, getLeaveContentTextMessageKey(leave.content)),
    開始日: formatTime(leave.leaveStartDate),
    終了日: formatTime(leave.leaveEndDate),
  },
  outcome: { refusal: (_, { msgKey }) => ({ 結果: '失敗', 原因: msgKey }) },
});
