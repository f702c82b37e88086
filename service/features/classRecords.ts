import { type ClassRecord, classRecordSetting, type Stamp } from '../data/classRecords.ts';
import type { NurseryData } from '../data/index.ts';
import { leaveContent } from '../data/leaves.ts';
import { operation } from '../operations.ts';
import { findOne, findOwn, requireSame } from '../own.ts';
import { pick } from '../pick.ts';
import { Refusal } from '../sessions.ts';
import {
  day,
  flag,
  instant,
  json,
  listOf,
  nullable,
  number,
  oneOf,
  optional,
  type Shaped,
  text,
} from '../shapes.ts';

const attendState = { attend: 1, casual: 3, sick: 2, late: 5, early: 6 };

/** The state that a leave contact announces for a day, or none. */
function announcedState(data: NurseryData, kidId: number, date: string) {
  const start = new Date(`${date}T00:00:00`).toISOString();
  const leave = data.leaves.find(
    (contact) =>
      contact.kidId === kidId && contact.leaveStartDate <= start && contact.leaveEndDate > start,
  );
  if (leave?.content === leaveContent.late) return attendState.late;
  if (leave?.content === leaveContent.early) return attendState.early;
  if (leave?.content !== leaveContent.absent) return attendState.attend;
  return leave.reason === 4 ? attendState.casual : attendState.sick;
}

const kidsOfClass = (data: NurseryData, classId: number) =>
  data.kids
    .filter((kid) => kid.classId === classId && kid.withdrawDate === null)
    .map((kid) => pick(kid, 'id', 'name', 'nickName', 'furiGana'));

const stampMembers = (names: [string, string, string], stamp?: Stamp) => ({
  [names[0]]: stamp?.id ?? null,
  [names[1]]: stamp?.name ?? null,
  [names[2]]: stamp?.time ?? null,
});

function form(data: NurseryData, record: ClassRecord) {
  const kidClass = data.classes.find(({ id }) => id === record.classId);
  const grade = data.grades.find(({ id }) => id === kidClass?.gradeId);
  const institution = data.institutions.find(({ id }) => id === record.institutionId);
  const [item1, item2, item3, item4] = record.items;
  return {
    ...pick(record, 'id', 'institutionId', 'classId', 'recordDate', 'weather', 'specialRecord'),
    item1,
    item2,
    item3,
    item4,
    institutionBranchId: institution?.branch,
    className: kidClass?.name,
    classCode: kidClass?.code,
    classYear: institution?.workYear,
    gradeId: String(grade?.id),
    gradeName: grade?.name,
    classRecordTeachers: record.teachers,
    kidAttendDetails: kidsOfClass(data, record.classId).map((kid) => {
      const noted = record.attendance.find(({ kidId }) => kidId === kid.id);
      return { ...kid, attendState: noted?.attendState ?? attendState.attend, notAtSchool: false };
    }),
    ...stampMembers(['creator', 'creatorName', 'createdDate'], record.created),
    ...stampMembers(['updateId', 'updateName', 'updateDate'], record.updated),
    ...stampMembers(['sender', 'senderName', 'sentDate'], record.sent),
    ...stampMembers(['confirmId', 'confirmName', 'confirmDate'], record.confirmed),
  };
}

const recordBody = {
  institutionId: number,
  institutionBranchId: number,
  classId: number,
  className: text,
  classCode: text,
  classYear: number,
  clubName: optional(text),
  gradeId: text,
  gradeName: text,
  recordDate: day,
  classRecordTeachers: listOf({ teacherId: number, teacherName: text }),
  kidAttendDetails: listOf({
    id: number,
    name: text,
    nickName: optional(text),
    furiGana: text,
    attendState: number,
    notAtSchool: optional(flag),
  }),
  weather: text,
  specialRecord: text,
  item1: text,
  item2: text,
  item3: text,
  item4: text,
  creator: number,
  creatorName: text,
  createdDate: instant,
  updateId: number,
  updateName: text,
  updateDate: instant,
  sender: number,
  senderName: text,
  sentDate: instant,
  confirmId: optional(nullable(number)),
  confirmName: optional(nullable(text)),
  confirmDate: optional(nullable(instant)),
  isConfirmed: flag,
};

const confirmation = {
  confirmId: nullable(number),
  confirmName: nullable(text),
  confirmDate: nullable(instant),
};

function stamp(id?: number | null, name?: string | null, time?: string | null) {
  return id && name && time ? { id, name, time } : undefined;
}

function fromBody(body: Shaped<typeof recordBody>) {
  return {
    ...pick(body, 'institutionId', 'classId', 'recordDate', 'weather', 'specialRecord'),
    items: [body.item1, body.item2, body.item3, body.item4],
    teachers: body.classRecordTeachers,
    attendance: body.kidAttendDetails.map(({ id, attendState: state }) => {
      return { kidId: id, attendState: state };
    }),
    created: { id: body.creator, name: body.creatorName, time: body.createdDate },
    updated: { id: body.updateId, name: body.updateName, time: body.updateDate },
    sent: { id: body.sender, name: body.senderName, time: body.sentDate },
    confirmed: stamp(body.confirmId, body.confirmName, body.confirmDate),
  };
}

function requireRecord(data: NurseryData, id: number, institution: { id: number }) {
  const record = findOne(data.classRecords, id, institution);
  if (!record) throw new Refusal(400, { msgKey: 'QK_DATA_NOT_EXIST' });
  return record;
}

const hasRecord = (data: NurseryData, classId: number, date: string) =>
  data.classRecords.some((record) => record.classId === classId && record.recordDate === date);

export const classRecords = [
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
    answer: ({ data, institution, body }) => {
      requireSame(body.institutionId, institution);
      findOwn(data.classes, [body.classId], institution);
      if (body.classYear !== institution.workYear)
        throw new Refusal(400, { msgKey: 'NO_YEAR_MATCH' });
      if (body.classRecordTeachers.length === 0) throw new Refusal(400, { msgKey: 'NO_TEACHER' });
      if (kidsOfClass(data, body.classId).length === 0)
        throw new Refusal(400, { msgKey: 'NO_KID' });
      const id = Math.max(...data.classRecords.map((record) => record.id)) + 1;
      data.classRecords.push({ id, ...fromBody(body) });
      return { success: true };
    },
  }),

  operation('PUT /api/teaching/v4/classrecords/zt', {
    body: { id: number, ...recordBody },
    answer: ({ data, institution, body }) => {
      Object.assign(requireRecord(data, body.id, institution), fromBody(body));
      return { success: true };
    },
  }),

  operation('POST /api/teaching/v4/classrecords/zt/:id', {
    body: confirmation,
    answer: ({ data, institution, params, body }) => {
      requireRecord(data, params.id, institution).confirmed = stamp(
        body.confirmId,
        body.confirmName,
        body.confirmDate,
      );
      return { success: true };
    },
  }),

  operation('GET /api/teaching/v4/classrecords/zt/class/:classId/leave/attendance', {
    query: { day },
    answer: ({ data, institution, params, query }) => {
      findOwn(data.classes, [params.classId], institution);
      const kids = kidsOfClass(data, params.classId).map((kid) => ({
        ...kid,
        attendState: announcedState(data, kid.id, query.day),
        notAtSchool: false,
      }));
      return { data: kids };
    },
  }),

  operation('DELETE /api/teaching/v3/classrecord', {
    query: { recordId: json(number), delDate: instant },
    answer: ({ data, institution, query }) => {
      const record = requireRecord(data, query.recordId, institution);
      data.classRecords = data.classRecords.filter((other) => other !== record);
      return { success: true };
    },
  }),

  operation('GET /api/teaching/v3/basicInfo4Record', {
    query: { classId: json(number) },
    answer: ({ data, institution, query }) => {
      const [kidClass] = findOwn(data.classes, [query.classId], institution);
      const grade = data.grades.find(({ id }) => id === kidClass?.gradeId);
      const teachers = data.teachers.filter(({ homeClassId }) => homeClassId === query.classId);
      const classInfo = {
        id: query.classId,
        name: kidClass?.name,
        code: kidClass?.code,
        year: institution.workYear,
        institutionBranchId: institution.branch,
        grade: { id: grade?.id, name: grade?.name },
        teacherClasses: teachers.map(({ id, name }) => ({ teacher: { id, name } })),
      };
      return { data: { classInfo } };
    },
  }),

  operation('GET /api/teaching/v3/classrecord/setting', {
    answer: () => ({ setting: classRecordSetting }),
  }),

  operation('GET /api/teaching/v3/classrecord/statisticOption', {
    answer: () => ({ option: { nameDisplay: 0, sort: 0, showAll: false } }),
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
