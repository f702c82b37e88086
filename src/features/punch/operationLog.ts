import { Module, Operation } from '@/common/bizLog';
import { PunchType } from '@/common/constant';
import { dateFormat, getDateStr } from '@/common/dates';
import { endsAsBegun, type LogEntry } from '@/core/query';
import type { CorrectedTimes, PunchRequest } from './types';

const toEntry = (content: Record<string, string>): LogEntry => ({
  module: Module.punchRecord,
  operation: Operation.update,
  content,
  outcome: endsAsBegun,
});

export function getManualPunchEntry({ punchKidCon, punchType }: PunchRequest, guardian: string) {
  const now = new Date();
  const time = dateFormat(now, 'HH:mm');
  return toEntry({
    操作: '手動打刻',
    '園児名（時間）': punchKidCon.map(({ kidName }) => `${kidName}（${time}）`).join('、'),
    打刻類型: punchType === PunchType.GoSchool ? '登園' : '降園',
    続柄: guardian,
    日付: getDateStr(now),
  });
}

/** Ends with the times that were sent: one of them may have been punched meanwhile. */
export function getCorrectionEntry(kidName: string, date: string, times: CorrectedTimes) {
  const describe = ({ goSchoolPunchTime, leaveSchoolPunchTime }: CorrectedTimes) => ({
    '園児名（登園時間、降園時間）': `${kidName}（${goSchoolPunchTime}、${leaveSchoolPunchTime}）`,
  });
  const content = { 操作: '打刻実績 編集', ...describe(times), 日付: date };
  return { ...toEntry(content), outcome: { ...endsAsBegun, success: describe } };
}
