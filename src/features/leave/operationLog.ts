import { logBizStart, Module } from '@/common/bizLog';
import { dateFormat, type DateLike } from '@/common/dates';
import { type ApiEnvelope, isRefusal } from '@/core/http';
import { getLeaveContentTextMessageKey, type LeaveRecord } from '@/core/records/leave';
import { store } from '@/core/store';
import { translate } from '@/i18n/translate';

type LoggedLeave = Pick<LeaveRecord, 'kidName' | 'content' | 'leaveStartDate' | 'leaveEndDate'>;

const formatTime = (date: DateLike) => dateFormat(date, 'yyyy/MM/dd HH:mm');

/** Opens the entry of a change in the operation log; gives what closes it. */
export const startLog = (operation: string, label: string, leave: LoggedLeave) =>
  logBizStart(Module.leave, operation, {
    操作: label,
    園児: leave.kidName,
    内容: translate(store.getState().lang, getLeaveContentTextMessageKey(leave.content)),
    開始日: formatTime(leave.leaveStartDate),
    終了日: formatTime(leave.leaveEndDate),
  });

/** Carries a change out. Its entry stays open when there is no answer. */
export async function runLogged(
  endLog: ReturnType<typeof startLog>,
  change: () => Promise<ApiEnvelope>,
) {
  const reply = await change();
  void endLog(isRefusal(reply) ? { 結果: '失敗', 原因: reply.msgKey } : { 結果: '成功' });
  return reply;
}
