import type {
  TeacherAdmitHistoryItem,
  TeacherAdmitItem,
  TeacherAdmitResult,
} from '@/features/teacherApplyManage/types';
import type { Teacher } from '../../data/teachers.ts';
import { type Arrival, operation } from '../../operations.ts';
import { day, listOf, number, oneOf, optional, text } from '../../shapes.ts';
import { decide } from '../staffApplications/decide.ts';
import {
  admitStatus,
  isDueFor,
  type StaffApplication,
  toWorkTable,
} from '../staffApplications/records.ts';
import { tellApplicant, tellApprover } from '../staffApplications/tell.ts';

const path = '/api/teacher/v4/teacher-admit/zt';

interface Asked extends Pick<Arrival, 'data'> {
  teacher: Teacher;
}

/** An application comes to one approver after the other, and stays with those who have decided. */
const hasReached = ({ approverIds, stepIndex }: StaffApplication, { id }: Teacher) =>
  approverIds.slice(0, stepIndex + 1).includes(id);

const find = ({ data, teacher }: Asked, admitId: number) =>
  data.staffApplications.find(
    (application) => application.admitId === admitId && hasReached(application, teacher),
  );

const toItem = ({ data, teacher }: Asked, application: StaffApplication): TeacherAdmitItem => ({
  ...toWorkTable(application),
  teacherAdmitId: application.admitId,
  applyTeacherName: data.teachers.find(({ id }) => id === application.teacherId)?.name ?? '',
  currentStepIndex: application.stepIndex,
  canAdmit: isDueFor(application, teacher),
});

const settled = {
  [admitStatus.pending]: 'APPLY_CURRENT_STEP_HAS_BEEN_ADMITTED',
  [admitStatus.approved]: 'APPLY_HAS_BEEN_ADMITTED',
  [admitStatus.rejected]: 'APPLY_HAS_BEEN_REJECT',
};

function settle(
  arrival: Asked & Pick<Arrival, 'now' | 'push'>,
  admitId: number,
  isApproved: boolean,
  remark: string,
): TeacherAdmitResult {
  const { data, teacher, now } = arrival;
  const application = find(arrival, admitId);
  if (!application) return { success: false, msgKey: 'APPLY_NOT_EXIST' };
  if (!isDueFor(application, teacher)) {
    return { success: false, msgKey: settled[application.admitStatus] };
  }
  decide(data, application, isApproved, { operatorName: teacher.name, now, remark });
  tellApprover(arrival, application);
  tellApplicant(arrival, application, isApproved ? '承認されました' : '差戻されました');
  return { success: true };
}

export const operations = [
  operation(`POST ${path}/list`, {
    body: {
      admitStatus: oneOf(0, 1, 2),
      applyTypes: listOf(oneOf(0, 1, 2)),
      targetStartDate: optional(day),
      targetEndDate: optional(day),
    },
    answer: ({ data, teacher, body }) => {
      const { targetStartDate = '', targetEndDate = '9999' } = body;
      const applications = data.staffApplications
        .filter((application) => hasReached(application, teacher))
        .filter((application) => application.admitStatus === body.admitStatus)
        .filter(({ type }) => body.applyTypes.includes(type))
        .filter(({ targetDate }) => targetDate >= targetStartDate && targetDate <= targetEndDate);
      return { data: applications.map((application) => toItem({ data, teacher }, application)) };
    },
  }),

  operation(`POST ${path}/approve`, {
    body: { teacherAdmitIds: listOf(number), remark: text },
    answer: ({ body, ...arrival }) => {
      const results = body.teacherAdmitIds.map((id) => settle(arrival, id, true, body.remark));
      return { success: results.every(({ success }) => success), data: results };
    },
  }),

  operation(`POST ${path}/reject`, {
    body: { teacherAdmitId: number, remark: text },
    answer: ({ body, ...arrival }) => settle(arrival, body.teacherAdmitId, false, body.remark),
  }),

  operation(`GET ${path}/:id`, {
    answer: ({ params, ...asked }) => {
      const application = find(asked, params.id);
      return { data: application ? toItem(asked, application) : null };
    },
  }),

  /** Also for the applicant. */
  operation(`GET ${path}/history/:id`, {
    answer: ({ data, teacher, params }) => {
      const application = data.staffApplications.find(
        (one) =>
          one.admitId === params.id && (one.teacherId === teacher.id || hasReached(one, teacher)),
      );
      const steps = application?.history ?? [];
      return {
        data: steps.map((step, index): TeacherAdmitHistoryItem => ({ id: index + 1, ...step })),
      };
    },
  }),
];
