import type { NurseryData } from '../../data/index.ts';
import type { Institution } from '../../data/institutions.ts';
import type { Teacher } from '../../data/teachers.ts';
import { operation } from '../../operations.ts';
import { newId, ofInstitution, omit } from '../../records.ts';
import { refuse } from '../../refusals.ts';
import { number, oneOf, optional, WrongRequest } from '../../shapes.ts';
import { file, submit } from './decide.ts';
import { onePart, parts } from './parts.ts';
import {
  canChange,
  findApprovers,
  type StaffApplication,
  targetDateOf,
  toDetail,
} from './records.ts';
import { refusalOf } from './refusals.ts';
import { remainingOf } from './remaining.ts';
import { createStaffApplications } from './samples.ts';
import { createStaffApplySettings } from './settings.ts';
import { createStaffShiftPatterns, createStaffShifts } from './shifts.ts';
import { tellApplicant, tellApprover } from './tell.ts';
import { workTableOperations } from './workTable.ts';

export const records = {
  staffApplications: createStaffApplications,
  staffApplySettings: createStaffApplySettings,
  staffShifts: createStaffShifts,
  staffShiftPatterns: createStaffShiftPatterns,
};

const isOpen = 2;
const path = '/api/teacher/v4';

/** An application of the teacher's own; the others do not exist for them. */
const findMine = ({ staffApplications }: NurseryData, id: number, teacher: Teacher) =>
  staffApplications.find(
    (application) =>
      application.id === id &&
      [application.teacherId, application.createTeacherId].includes(teacher.id),
  );

function requireChangeable(data: NurseryData, id: number, teacher: Teacher): StaffApplication {
  const application = findMine(data, id, teacher) ?? refuse('APPLY_NOT_FOUND');
  return canChange(application) ? application : refuse('CAN_CANCEL_FALSE');
}

function remove(data: NurseryData, application: StaffApplication) {
  data.staffApplications = data.staffApplications.filter((other) => other !== application);
}

function requireOffer(data: NurseryData, institution: Institution, id: number) {
  const offer = ofInstitution(data.staffApplySettings, institution).find((it) => it.id === id);
  return offer?.status === isOpen ? offer : refuse('SETTING_CLOSED');
}

export const operations = [
  ...workTableOperations,

  operation(`GET ${path}/teacher-apply/setting/zt/list`, {
    answer: ({ data, institution }) => ({
      data: ofInstitution(data.staffApplySettings, institution).map((setting) =>
        omit(setting, 'institutionId'),
      ),
    }),
  }),

  operation(`POST ${path}/teacher-apply/zt`, {
    body: {
      applySettingId: number,
      teacherId: number,
      isInstead: oneOf(false),
      type: oneOf(0, 1, 2),
      ...parts,
    },
    answer: ({ data, teacher, institution, body, now, push }) => {
      if (body.teacherId !== teacher.id) throw new WrongRequest('body.teacherId is somebody else');
      const { type } = requireOffer(data, institution, body.applySettingId);
      if (type !== body.type) throw new WrongRequest(`body.type should be ${type}`);
      const part = onePart(body, type);
      const approverIds = findApprovers(data.teachers, teacher, type);
      if (approverIds.length === 0) refuse('NO_VALID_ADMIT_FLOW_DETAIL');
      const refusal = refusalOf({ data, institution, applicant: teacher }, part);
      if (refusal) refuse(refusal);

      const id = newId(data.staffApplications);
      const application = file(teacher, part, { id, type, approverIds, now });
      data.staffApplications.push(application);
      tellApprover({ data, push }, application);
      return { success: true };
    },
  }),

  operation(`GET ${path}/teacher-apply/zt/:id`, {
    answer: ({ data, teacher, params }) => {
      const application = findMine(data, params.id, teacher);
      return { data: application ? toDetail(data, application) : null };
    },
  }),

  operation(`PUT ${path}/teacher-apply/zt/:id`, {
    body: parts,
    answer: ({ data, teacher, institution, params, body, now, push }) => {
      const application = requireChangeable(data, params.id, teacher);
      const part = onePart(body, application.type);
      const wish = { data, institution, applicant: teacher, changed: application };
      const refusal = refusalOf(wish, part);
      if (refusal) refuse(refusal);
      Object.assign(application, part, { targetDate: targetDateOf(part) });
      submit(application, teacher.name, now);
      tellApprover({ data, push }, application);
      tellApplicant({ data, push }, application, '変更されました');
      return { success: true };
    },
  }),

  operation(`DELETE ${path}/teacher-apply/zt/:id`, {
    answer: ({ data, teacher, params }) => {
      remove(data, requireChangeable(data, params.id, teacher));
      return { success: true };
    },
  }),

  operation(`DELETE ${path}/teacher-apply/zt/force/:id`, {
    answer: ({ data, teacher, params }) => {
      remove(data, findMine(data, params.id, teacher) ?? refuse('APPLY_NOT_FOUND'));
      return { success: true };
    },
  }),

  operation(`POST ${path}/teacher-leave/zt/remain-holiday`, {
    body: {
      teacherId: number,
      leaveTypeId: number,
      leaveDateYear: number,
      applyId: optional(number),
    },
    answer: ({ data, teacher, institution, body }) => {
      if (body.teacherId !== teacher.id) throw new WrongRequest('body.teacherId is somebody else');
      const remaining = remainingOf(data, institution, body);
      // The reason alone makes it a refusal.
      if (!remaining) {
        const none = { remainHolidayDays: 0, remainOvertimeList: [] };
        return { success: false, msgKey: 'LEAVE_TYPE_NOT_FOUND', data: none };
      }
      return { success: true, data: omit(remaining, 'isLimited') };
    },
  }),
];
