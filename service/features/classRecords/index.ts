import type {
  ClassRecord as AppRecord,
  ClassRecordClassInfo,
  ClassRecordStaticOption,
} from '@/core/records/classRecords';
import type { NurseryData } from '../../data/index.ts';
import { operation } from '../../operations.ts';
import { findOne, findOwn, newId, omit, pick, requireOne, requireSame } from '../../records.ts';
import { refuse } from '../../refusals.ts';
import { day, instant, json, listOf, number, oneOf } from '../../shapes.ts';
import type { AttendanceDay } from '../attendance/records.ts';
import { kidOn, kidsOfClass, openDay } from '../attendance/states.ts';
import { announcedState } from '../leaves/attendance.ts';
import { confirmation, form, recordBody } from './forms.ts';
import { type ClassRecord, classRecordSetting, createClassRecords } from './records.ts';

const hasRecord = (data: NurseryData, classId: number, date: string) =>
  data.classRecords.some((record) => record.classId === classId && record.recordDate === date);

const updateFromFunc = 'classRecord';
const placeOf = ({ institutionId, classId, recordDate }: ClassRecord) => {
  return { institutionId, classId, date: recordDate };
};

/** A record tells of every kid: those whom it does not name have come. */
function noteAttendance(
  day: AttendanceDay,
  { kidAttendDetails }: Pick<AppRecord, 'kidAttendDetails'>,
) {
  day.isFilled = true;
  for (const { id, attendState = null } of kidAttendDetails ?? []) day.states[id] = attendState;
}

export const records = { classRecords: createClassRecords };

export const operations = [
  operation('POST /api/teaching/v4/classrecords/zt/classes', {
    body: {
      classIds: listOf(number),
      startDate: day,
      endDate: day,
      mode: oneOf('date'),
      orderFields: oneOf('code,furiGana'),
    },
    answer: ({ data, institution, body }) => {
      findOwn(data.classes, body.classIds, institution);
      const found = data.classRecords.filter(
        ({ classId, recordDate }) =>
          body.classIds.includes(classId) &&
          recordDate >= body.startDate &&
          recordDate <= body.endDate,
      );
      return { data: found.map((record) => form(data, record)) };
    },
  }),

  operation('GET /api/teaching/v4/classrecords/zt/:id', {
    answer: ({ data, institution, params }) => {
      const record = findOne(data.classRecords, params.id, institution);
      return { data: record ? form(data, record) : null };
    },
  }),

  operation('POST /api/teaching/v4/classrecords/zt', {
    body: recordBody,
    answer: ({ data, teacher, institution, now, body }) => {
      requireSame(body.institutionId, institution);
      findOwn(data.classes, [body.classId], institution);
      if (body.classYear !== institution.workYear) refuse('NO_YEAR_MATCH', 400);
      if (body.classRecordTeachers.length === 0) refuse('NO_TEACHER', 400);
      if (kidsOfClass(data, body.classId, body.recordDate).length === 0) refuse('NO_KID', 400);
      const id = newId(data.classRecords);
      const unconfirmed = { confirmId: null, confirmName: null, confirmDate: null };
      const record = { id, ...omit(body, 'isConfirmed', 'kidAttendDetails'), ...unconfirmed };
      data.classRecords.push(record);
      noteAttendance(openDay(data, placeOf(record), { teacher, now, updateFromFunc }), body);
      return 'OK';
    },
  }),

  operation('PUT /api/teaching/v4/classrecords/zt', {
    body: { id: number, ...recordBody, ...confirmation },
    answer: ({ data, teacher, institution, now, body }) => {
      const record = requireOne(data.classRecords, body.id, institution);
      Object.assign(record, omit(body, 'isConfirmed', 'kidAttendDetails'));
      noteAttendance(openDay(data, placeOf(record), { teacher, now, updateFromFunc }), body);
      return { success: true };
    },
  }),

  operation('POST /api/teaching/v4/classrecords/zt/:id', {
    body: confirmation,
    answer: ({ data, institution, params, body }) => {
      Object.assign(requireOne(data.classRecords, params.id, institution), body);
      return { success: true };
    },
  }),

  operation('GET /api/teaching/v4/classrecords/zt/class/:classId/leave/attendance', {
    query: { day },
    answer: ({ data, institution, params, query }) => {
      findOwn(data.classes, [params.classId], institution);
      const kids = kidsOfClass(data, params.classId, query.day).map((kid) =>
        kidOn(kid, query.day, announcedState(data, kid.id, query.day)),
      );
      return { data: kids };
    },
  }),

  operation('DELETE /api/teaching/v3/classrecord', {
    query: { recordId: json(number), delDate: instant },
    answer: ({ data, institution, query }) => {
      const record = requireOne(data.classRecords, query.recordId, institution);
      data.classRecords = data.classRecords.filter((other) => other !== record);
      return 1;
    },
  }),

  operation('GET /api/teaching/v3/basicInfo4Record', {
    query: { classId: json(number) },
    answer: ({ data, institution, query }) => {
      const [kidClass] = findOwn(data.classes, [query.classId], institution);
      const grade = data.grades.find(({ id }) => id === kidClass?.gradeId);
      const teachers = data.teachers.filter(({ homeClassId }) => homeClassId === query.classId);
      const classInfo: ClassRecordClassInfo = {
        id: query.classId,
        name: kidClass?.name ?? '',
        code: kidClass?.code ?? '',
        year: institution.workYear,
        institutionBranchId: institution.branch,
        grade: grade ? pick(grade, 'id', 'name') : null,
        teacherClasses: teachers.map(({ id, name }) => ({ teacher: { id, name } })),
      };
      return { data: { classInfo } };
    },
  }),

  operation('GET /api/teaching/v3/classrecord/setting', {
    answer: () => ({ setting: classRecordSetting }),
  }),

  operation('GET /api/teaching/v3/classrecord/statisticOption', {
    answer: () => ({
      option: { nameDisplay: 0, sort: 0, showAll: false } satisfies ClassRecordStaticOption,
    }),
  }),

  operation('GET /api/teaching/v3/classrecord/isrepeat', {
    query: {
      option: json({ classId: number, recordDate: day, startDate: instant, endDate: instant }),
    },
    answer: ({ data, query: { option } }) => ({
      data: { isRepeat: hasRecord(data, option.classId, option.recordDate) },
    }),
  }),
];
