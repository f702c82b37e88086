/*
 * Describes what the parts of an application may hold and makes sure that a request brings the
 * right one. The shapes leave each part optional, so a body with none or several can pass them;
 * onePart then compares what was given with the type. It looks only at whether a part is there, so
 * the body has to be read by the shapes first.
 */
import type { TeacherApplyParts } from '@/core/records/staffApplications/types';
import { omit } from '../../records.ts';
import {
  check,
  flag,
  instant,
  number,
  oneOf,
  optional,
  text,
  textLike,
  time,
  WrongRequest,
} from '../../shapes.ts';

const leave = {
  leaveTypeId: number,
  leaveType: oneOf(1, 2, 3, 4, 5, 6, 7, 8, 9, 99),
  leavePeriod: optional(oneOf(1, 2, 3, 4)),
  leaveDate: instant,
  leaveTimeStart: optional(time),
  leaveTimeHours: optional(number),
  delayOrEarlyTime: optional(time),
  overtimeDate: optional(instant),
  reason: text,
};

/** A leave that is changed from a month of preferences comes with what that month tells of it. */
const leaveOfMonth = {
  ...leave,
  leaveApplyId: optional(number),
  teacherAdmitStatus: optional(number),
  teacherAdmitCurrentStepIndex: optional(number),
  canCancel: optional(flag),
  createTeacherId: optional(number),
  applyTeacherId: optional(number),
  isInstead: optional(flag),
};
/**
 * Reads with the wider shape and then drops the fields of the month, so they may come along in a
 * request but do not go on with the leave.
 */
const leaveAlone = {
  read: (value: unknown, at: string) =>
    omit(
      check(leaveOfMonth, value, at),
      'leaveApplyId',
      'teacherAdmitStatus',
      'teacherAdmitCurrentStepIndex',
      'canCancel',
      'createTeacherId',
      'applyTeacherId',
      'isInstead',
    ),
};

/** What does not apply is left out. */
export const parts = {
  leaveApply: optional(leaveAlone),
  punchApply: optional({
    punchAction: oneOf(1, 2, 3, 4),
    punchDate: instant,
    punchTime: textLike('a time such as 09:30, or nothing', /^(\d\d:\d\d)?$/),
    reason: text,
  }),
  overtimeApply: optional({ overtimeDate: instant, leaveDate: optional(instant), reason: text }),
};

/**
 * In the order of the type numbers, since onePart uses the type as an index: 0 leave, 1 punch, 2
 * overtime.
 */
const names = ['leaveApply', 'punchApply', 'overtimeApply'] as const;

/** The one part of an application, which must be that of its type. */
export function onePart(body: TeacherApplyParts, type: 0 | 1 | 2): TeacherApplyParts {
  const name = names[type];
  // Type 1 with punchApply alone passes; with leaveApply, with both or with none it is refused.
  const given = names.filter((part) => body[part]);
  if (given.length === 1 && given[0] === name) return { [name]: body[name] };
  throw new WrongRequest(`body should hold ${name}, and no other part`);
}
