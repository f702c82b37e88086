/*
 * Builds the applications that the data starts with. A planned list shows the states an
 * application can be in, and past leaves explain the working days on which somebody has no punch.
 * The planned ones come first, because createPast must know their days to avoid a second
 * application there. Each sample then goes through file, approve and reject, so its state and
 * history come about by the same functions as those of a real application.
 */
import type { TeacherApplyParts } from '@/core/records/staffApplications/types';
import { dayFrom, dayText, earlier } from '../../data/dates.ts';
import { createRandom } from '../../data/random.ts';
import type { Start } from '../../data/shared.ts';
import { createStaffPunches, type StaffPunch } from '../staffPunches/records.ts';
import { approve, file, reject } from './decide.ts';
import { findApprovers, type StaffApplication, targetDateOf } from './records.ts';
import { applyType } from './settings.ts';

const period = { morning: 1, afternoon: 2, allDay: 3, hours: 4 } as const;
const at = (day: Date) => `${dayText(day)}T00:00:00.000Z`;

/** The numbers of the works setting: there a leave type has the number of its kind. */
type Leave = Partial<NonNullable<TeacherApplyParts['leaveApply']>>;
const leaveOf = (kind: 1 | 2 | 3 | 8, day: Date, more: Leave = {}): TeacherApplyParts => ({
  leaveApply: { leaveTypeId: kind, leaveType: kind, leaveDate: at(day), reason: '', ...more },
});
const punchOf = (action: 1 | 2, day: Date, punchTime: string, reason: string) => ({
  punchApply: { punchAction: action, punchDate: at(day), punchTime, reason },
});
const overtimeOf = (day: Date, reason: string, leaveDate?: Date) => ({
  overtimeApply: {
    overtimeDate: at(day),
    reason,
    ...(leaveDate && { leaveDate: at(leaveDate) }),
  },
});

/** The day of work that lies so many days of work from today. */
function workday(today: Date, count: number) {
  // Steps one calendar day at a time and counts only Monday to Friday: getDay() % 6 is 0 for both
  // Sunday (0) and Saturday (6). From a Friday, a count of 2 passes the weekend and ends on
  // Tuesday. A count of 0 gives today itself, even on a weekend.
  let day = dayFrom(today, 0);
  for (let left = Math.abs(count); left > 0;) {
    day = dayFrom(day, Math.sign(count));
    if (day.getDay() % 6 !== 0) left -= 1;
  }
  return day;
}

/** A day of work in the second week of the next month, for which shifts are being wished. */
const nextMonth = (today: Date, count: number) =>
  workday(new Date(today.getFullYear(), today.getMonth() + 1, 7), count);

/**
 * Weeks count from the Sunday on or before today. On a Wednesday (3), 1 gives 7 - 3 = 4 days ahead
 * and -1 gives 10 days back.
 */
const sunday = (today: Date, weeks: number) => dayFrom(today, weeks * 7 - today.getDay());

interface Sample {
  teacherId: number;
  parts: TeacherApplyParts;
  /** How many have approved; all unless given. */
  approvals?: number;
  /**
   * The remark of the first approver, who rejects; approvals are then not looked at.
   */
  rejection?: string;
  /** How many days before today it was filed. */
  daysAgo: number;
}

/** Three wait for the head and one for the deputy; the class teacher's have every state. */
function createPlanned({ today, teachers }: Start, punches: StaffPunch[]): Sample[] {
  // People are picked by their place in the list, so another order of the teachers gives these
  // samples to others. If one of the four is not there, nothing is planned at all.
  const [head, teacher, , , , , , , ...others] = teachers;
  const day = (count: number) => workday(today, count);
  const [colleague, other] = others.slice(1).map(({ id }) => id);
  if (!head || !teacher || !colleague || !other) return [];
  const own = { teacherId: teacher.id };
  // The correction is for three working days ago and repeats the end punched on that day. The
  // fixed time stands in when there is no punch or its end is empty, which is why || is used and
  // not ??.
  const corrected = punches.find(
    ({ teacherId, date }) => teacherId === teacher.id && date === dayText(day(-3)),
  );
  const leftAt = corrected?.punchEnd || '18:05:00';
  const allDay = { leavePeriod: period.allDay };
  const hours = { leavePeriod: period.hours, leaveTimeStart: '15:00:00', leaveTimeHours: 2 };
  const refusal = '行事の準備と重なっています。別の日で再申請をお願いします。';
  return [
    {
      ...own,
      parts: leaveOf(1, day(6), { ...allDay, reason: '私用のため' }),
      approvals: 0,
      daysAgo: 1,
    },
    { ...own, parts: leaveOf(1, day(2), { ...hours, reason: '通院のため' }), daysAgo: 5 },
    { ...own, parts: leaveOf(3, day(4), allDay), rejection: refusal, daysAgo: 3 },
    { ...own, parts: punchOf(2, day(-3), leftAt, '退勤の打刻を忘れました'), daysAgo: 2 },
    { ...own, parts: overtimeOf(sunday(today, -3), '行事の準備'), daysAgo: 30 },
    { ...own, parts: overtimeOf(sunday(today, -1), '園庭の整備', day(9)), daysAgo: 12 },
    {
      ...own,
      parts: leaveOf(2, day(9), { ...allDay, overtimeDate: at(sunday(today, -1)) }),
      daysAgo: 4,
    },
    {
      ...own,
      parts: leaveOf(8, day(-6), { delayOrEarlyTime: '10:30:00', reason: '電車の遅延' }),
      daysAgo: 8,
    },
    {
      ...own,
      parts: leaveOf(1, nextMonth(today, 1), { leavePeriod: period.morning, reason: '通院のため' }),
      daysAgo: 7,
    },
    {
      ...own,
      parts: leaveOf(3, nextMonth(today, 3), allDay),
      rejection: '職員会議の日です。別の日でお願いします。',
      daysAgo: 6,
    },
    {
      teacherId: colleague,
      parts: punchOf(1, day(-1), '08:27:00', 'カードを忘れたため'),
      approvals: 0,
      daysAgo: 0,
    },
    {
      teacherId: other,
      parts: overtimeOf(sunday(today, 1), '保育参観の準備'),
      approvals: 1,
      daysAgo: 2,
    },
    { teacherId: head.id, parts: leaveOf(1, day(12), allDay), approvals: 0, daysAgo: 1 },
  ];
}

/** Whoever did not punch on a day of work had taken leave. */
function createPast(
  { random, today, teachers }: Start,
  punches: StaffPunch[],
  planned: Sample[],
): Sample[] {
  // Keys of teacher and day, as in "2002 2026-06-09". The planned samples are added in the same
  // form, otherwise a teacher could get a past leave on a day that already has an application.
  const taken = new Set(punches.map(({ teacherId, date }) => `${teacherId} ${date}`));
  for (const { teacherId, parts } of planned) taken.add(`${teacherId} ${targetDateOf(parts)}`);
  return Array.from({ length: 45 }, (_, index) => index + 1)
    .map((daysAgo) => ({ daysAgo, day: dayFrom(today, -daysAgo) }))
    .filter(({ day }) => day.getDay() % 6 !== 0)
    .flatMap(({ daysAgo, day }) =>
      teachers
        .filter(({ id, isWithdraw }) => !isWithdraw && !taken.has(`${id} ${dayText(day)}`))
        .map(({ id: teacherId }) => {
          // A draw is made for each leave, in the order of days and then teachers, so a change to
          // that order or to the filters changes the samples that follow.
          const leave = {
            leavePeriod: period.allDay,
            reason: random.chance(0.5) ? '私用のため' : '',
          };
          const parts = leaveOf(1, day, leave);
          // Counted from today, so the draw is added to the age of the leave: one taken 10 days
          // ago with a draw of 5 was filed 15 days ago, before it began.
          return { teacherId, parts, daysAgo: daysAgo + random.between(3, 12) };
        }),
    );
}

const typeOf = ({ leaveApply, punchApply }: TeacherApplyParts) => {
  if (leaveApply) return applyType.leave;
  return punchApply ? applyType.punch : applyType.overtime;
};

export function createStaffApplications(start: Start): StaffApplication[] {
  const { teachers, today } = start;
  // The punches get a generator of their own instead of the one in start. The shifts ask for it by
  // the same name, so that both build on the same punches.
  const punches = createStaffPunches({ ...start, random: createRandom('staffPunches') });
  const planned = createPlanned(start, punches);
  // The index runs through both lists and gives the id, planned samples first. A sample whose
  // applicant is not found or has no approver is dropped and leaves a gap in the ids.
  return [...planned, ...createPast(start, punches, planned)].flatMap((sample, index) => {
    const { teacherId, parts, daysAgo } = sample;
    const applicant = teachers.find(({ id }) => id === teacherId);
    const type = typeOf(parts);
    const approverIds = applicant ? findApprovers(teachers, applicant, type) : [];
    if (!applicant || approverIds.length === 0) return [];
    const filed = earlier(dayFrom(today, -daysAgo, 7, 40 + (index % 20)), today);
    const application = file(applicant, parts, {
      id: 50_001 + index,
      type,
      approverIds,
      now: filed,
    });
    // Decisions fall five hours after filing. When two approve, both steps carry the same moment.
    const operatorOf = (id: number | undefined) => {
      const operatorName = teachers.find((teacher) => teacher.id === id)?.name ?? '';
      return { operatorName, now: new Date(filed.getTime() + 5 * 3_600_000), remark: '' };
    };
    // The default applies only when approvals is not given, so 0 stays 0 and the application is
    // left pending. Approvers act in their order: with [deputy, head] and 1 approval, the deputy
    // has agreed and the head has not.
    const { rejection, approvals = approverIds.length } = sample;
    if (rejection) reject(application, { ...operatorOf(approverIds[0]), remark: rejection });
    else for (const id of approverIds.slice(0, approvals)) approve(application, operatorOf(id));
    return [application];
  });
}
