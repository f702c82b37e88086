import { operation } from '../../operations.ts';
import { ofInstitution, omit } from '../../records.ts';
import { day, flag } from '../../shapes.ts';
import { toWorkTable } from './records.ts';
import { remarkOf } from './shifts.ts';

const path = '/api/teacher/v4';

/** What a teacher's days hold: shifts, punches and applications. */
export const workTableOperations = [
  operation(`POST ${path}/teacher-attendance-manage/zt`, {
    body: { startDate: day, endDate: day, showShift: flag, showPunch: flag, showApply: flag },
    answer: ({ data, teacher, body }) => {
      const isWanted = (teacherId: number, date: string) =>
        teacherId === teacher.id && date >= body.startDate && date <= body.endDate;
      const shifts = data.staffShifts.filter((it) => isWanted(it.teacherId, it.date));
      const punches = data.staffPunches.filter((it) => isWanted(it.teacherId, it.date));
      const applications = data.staffApplications.filter((it) =>
        isWanted(it.teacherId, it.targetDate),
      );
      return {
        data: {
          shiftList: body.showShift
            ? shifts.map((it) => omit(it, 'institutionId', 'teacherId'))
            : [],
          punchList: body.showPunch
            ? punches.map((it) => omit(it, 'institutionId', 'teacherId'))
            : [],
          applyList: body.showApply ? applications.map(toWorkTable) : [],
        },
      };
    },
  }),

  operation(`POST ${path}/teacher-shift/pattern/zt/list`, {
    body: { containStop: flag },
    answer: ({ data, institution, body }) => ({
      data: ofInstitution(data.staffShiftPatterns, institution)
        .filter(({ isStopped }) => body.containStop || !isStopped)
        .map((pattern) => omit(pattern, 'isStopped')),
    }),
  }),

  operation(`POST ${path}/teacher-shift/daily-remark/zt/list`, {
    body: { startDate: day, endDate: day },
    answer: ({ body }) => {
      const remarks: { date: string; remark: string }[] = [];
      const last = Date.parse(body.endDate);
      for (let time = Date.parse(body.startDate); time <= last; time += 86_400_000) {
        const date = new Date(time).toISOString().slice(0, 10);
        const remark = remarkOf(date);
        if (remark) remarks.push({ date, remark });
      }
      return { data: remarks };
    },
  }),
];
