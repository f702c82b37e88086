import type { HealthRecord, HealthRecordReply } from '@/features/health/types';
import type { NurseryData } from '../../data/index.ts';
import type { Kid } from '../../data/kids.ts';
import { isEnrolled, placeOf } from '../../data/people.ts';
import { operation } from '../../operations.ts';
import { findOwn, omit, pick } from '../../records.ts';
import { day, flag, listOf, number, oneOf, optional } from '../../shapes.ts';
import { leavesOn } from '../leaves/attendance.ts';
import { createHealthChecks, type HealthCheck, healthSetting } from './records.ts';

export const records = { healthChecks: createHealthChecks };

function createRow(data: NurseryData, kid: Kid, date: string, checks: HealthCheck[]): HealthRecord {
  const check = checks.find(({ kidId }) => kidId === kid.id);
  const [leave] = leavesOn(data, kid.id, date);
  return {
    ...(check && omit(check, 'institutionId', 'date')),
    ...pick(kid, 'name', 'gender', 'avatar'),
    kidId: kid.id,
    code: kid.numberInClass,
    className: placeOf(data, kid).kidClass?.name,
    ...(leave && { leaveId: leave.id, leaveContent: leave.content }),
  };
}

const hasSymptom = (row: HealthRecord) =>
  Boolean(row.symptom) ||
  healthSetting.options.some(({ itemName }) => Reflect.get(row, itemName) === true);

export const operations = [
  operation('GET /api/teaching/v4/health/zt/setting', { answer: () => ({ data: healthSetting }) }),

  operation('POST /api/teaching/v4/health/zt/records', {
    body: {
      date: day,
      classIdList: listOf(number),
      clubIdList: listOf(number),
      minTemperature: optional(number),
      hasSymptom: flag,
      noHealthRecord: flag,
      onlySwim: flag,
      onlyNoSwim: flag,
      pageSize: oneOf(0),
    },
    answer: ({ data, institution, body }) => {
      const classIds = findOwn(data.classes, body.classIdList, institution).map(({ id }) => id);
      const clubIds = findOwn(data.clubs, body.clubIdList, institution).map(({ id }) => id);
      const { date, minTemperature = 0 } = body;
      const checks = data.healthChecks.filter((check) => check.date === date);
      const list = data.kids
        .filter((kid) => isEnrolled(kid, date))
        .filter(
          (kid) =>
            (kid.classId !== null && classIds.includes(kid.classId)) ||
            kid.clubIds.some((id) => clubIds.includes(id)),
        )
        .map((kid) => createRow(data, kid, date, checks))
        .filter((row) => (row.temperature ?? 0) >= minTemperature)
        .filter((row) => !body.hasSymptom || hasSymptom(row))
        .filter((row) => !body.noHealthRecord || !row.temperature)
        .filter((row) => !body.onlySwim || row.isSwim === true)
        .filter((row) => !body.onlyNoSwim || row.isSwim === false);
      return { success: true, data: { list, totalCount: list.length } } satisfies HealthRecordReply;
    },
  }),
];
