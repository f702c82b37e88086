import type { TeacherPunchDayRecord } from '@/core/records/staffPunches';
import type { QrCodeCheckResult } from '@/features/teacherPunch/types';
import type { TeacherDailyPunchRow } from '@/features/teacherPunchManage/types';
import { dayText, timeText } from '../../data/dates.ts';
import { may } from '../../data/rights.ts';
import { operation } from '../../operations.ts';
import { findOwn, ofInstitution, omit } from '../../records.ts';
import { day, instant, number, oneOf, optional, WrongRequest } from '../../shapes.ts';
import { actionNames, openDay, readDay } from './days.ts';
import { createStaffPunches, type StaffCode } from './records.ts';

export const records = {
  staffPunches: createStaffPunches,
  staffCodes: (): StaffCode[] => [],
};

const face = 2;
const qrCode = 3;
const path = '/api/teacher/v4/teacher-punch/zt';

export const operations = [
  operation('GET /api/worker/v4/qrcode/zt/check/:id{.+}', {
    answer: ({ data, institution, params, now }): QrCodeCheckResult => {
      const code = data.staffCodes.find(({ id }) => id === params.id);
      if (code?.institutionId !== institution.id) return { data: { isValid: false } };
      const { overdue } = code;
      const isValid = now.getTime() <= Date.parse(overdue);
      return { data: { isValid, overdue }, ...(!isValid && { msgKey: 'EXPIRED' }) };
    },
  }),

  operation(`POST ${path}/today`, {
    body: {
      punchOperationMethod: oneOf(face, qrCode),
      punchActionType: oneOf(1, 2, 3, 4),
      teacherId: optional(number),
    },
    answer: ({ data, teacher, institution, body, now }) => {
      const isFace = body.punchOperationMethod === face;
      if (isFace !== (body.teacherId !== undefined)) {
        throw new WrongRequest('Only a face punches for another teacher than the signed-in one.');
      }
      const [who = teacher] = isFace
        ? findOwn(data.teachers, [body.teacherId ?? 0], institution)
        : [];
      const punch = openDay(data, who, dayText(now));
      const action = actionNames[body.punchActionType] ?? 'punchStart';
      if (punch[action]) return { success: false, msgKey: 'PUNCH_HAS_EXISTS' };
      punch[action] = timeText(now);
      return { success: true };
    },
  }),

  operation(`POST ${path}/daily`, {
    body: { teacherId: number, date: day },
    answer: ({ data, institution, body }) => {
      findOwn(data.teachers, [body.teacherId], institution);
      return { data: readDay(data, body.teacherId, body.date) };
    },
  }),

  operation(`POST ${path}/monthly/teacher`, {
    body: { teacherId: number, startDate: instant, endDate: instant },
    answer: ({ data, institution, body }) => {
      findOwn(data.teachers, [body.teacherId], institution);
      const [first, last] = [dayText(new Date(body.startDate)), dayText(new Date(body.endDate))];
      const punchList = data.staffPunches
        .filter(({ teacherId, date }) => teacherId === body.teacherId && date >= first)
        .filter(({ date }) => date <= last)
        .map((punch): TeacherPunchDayRecord => omit(punch, 'institutionId', 'teacherId'));
      return { data: { punchList } };
    },
  }),

  operation(`POST ${path}/daily/list`, {
    body: { date: instant },
    answer: ({ data, teacher, institution, body }) => {
      if (!may(teacher, '勤務打刻_一覧')) throw new WrongRequest('May not see the punches.', 403);
      const start = new Date(body.date);
      if (start.getHours() + start.getMinutes() !== 0) {
        throw new WrongRequest(`${body.date} is not the beginning of a day`);
      }
      return {
        data: ofInstitution(data.teachers, institution)
          .filter(({ isWithdraw, type }) => !isWithdraw && type < 2)
          .map(({ id, name }): TeacherDailyPunchRow => {
            return { ...readDay(data, id, dayText(start)), teacherName: name };
          }),
      };
    },
  }),
];
