import { logBizStart, Module, Operation } from '@/common/bizLog';
import { PunchType } from '@/common/constant';
import { dateFormat, getDateStr } from '@/common/dates';
import type { PunchModifyRequest, PunchRequest } from './types';

const start = (content: Record<string, string>) =>
  logBizStart(Module.punchRecord, Operation.update, content);

export function startLog4ManualPunch(
  { punchKidCon, punchType }: PunchRequest,
  guardianName: string,
) {
  const now = new Date();
  const time = dateFormat(now, 'HH:mm');
  return start({
    操作: '手動打刻',
    '園児名（時間）': punchKidCon.map(({ kidName }) => `${kidName}（${time}）`).join('、'),
    打刻類型: punchType === PunchType.GoSchool ? '登園' : '降園',
    続柄: guardianName,
    日付: getDateStr(now),
  });
}

export const startLog4UpsertPunch = (
  { date, goSchoolPunchTime, leaveSchoolPunchTime }: PunchModifyRequest,
  kidName: string,
) =>
  start({
    操作: '打刻実績 編集',
    '園児名（登園時間、降園時間）': `${kidName}（${goSchoolPunchTime}、${leaveSchoolPunchTime}）`,
    日付: date,
  });
