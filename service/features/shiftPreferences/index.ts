import { operation } from '../../operations.ts';
import { ofInstitution } from '../../records.ts';
import { refuse } from '../../refusals.ts';
import { day, listOf, number, oneOf, optional, text, time, WrongRequest } from '../../shapes.ts';
import { refuseLeave } from '../staffApplications/refusals.ts';
import { createShiftPreferences, daysOf, monthOf, preferencesOf } from './records.ts';
import {
  requireInTime,
  requireNoAppliedLeave,
  requireNoLeave,
  requireOpen,
  type Wish,
} from './rules.ts';

export const records = { shiftPreferences: createShiftPreferences };

const path = '/api/teacher/v4/teacher-shift/preference/zt';
const month = { year: number, month: oneOf(1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12) };
const entry = { date: day, startTime: time, endTime: time };
const status = { untouched: 1, begun: 2, submitted: 3 } as const;

const toText = (wanted: { year: number; month: number }) =>
  `${wanted.year}-${String(wanted.month).padStart(2, '0')}`;

function removeDay({ data, teacher }: Wish, date: string) {
  const own = preferencesOf(data, teacher);
  own.days = own.days.filter((other) => other.date !== date);
  return own;
}

const setTime = (
  wish: Wish,
  { date, ...times }: { date: string; startTime: string; endTime: string },
) => removeDay(wish, date).days.push({ date, time: times });

const done = { success: true };

export const operations = [
  operation(`POST ${path}/query`, {
    body: month,
    answer: ({ data, teacher, body }) => {
      const wanted = toText(body);
      const { days, submitted } = preferencesOf(data, teacher);
      const isBegun = days.some(({ date }) => monthOf(date) === wanted);
      const open = isBegun ? status.begun : status.untouched;
      return {
        data: {
          status: submitted.includes(wanted) ? status.submitted : open,
          detailList: daysOf(data, teacher, wanted),
        },
      };
    },
  }),

  operation(`POST ${path}/submit`, {
    body: month,
    answer: (call) => {
      const wanted = toText(call.body);
      requireOpen(call, wanted);
      const leave = ofInstitution(call.data.staffApplySettings, call.institution).filter(
        ({ leaveSetting }) => leaveSetting,
      );
      if (leave.length === 0) refuse('LEAVE_APPLY_SETTING_NOT_FOUND');
      preferencesOf(call.data, call.teacher).submitted.push(wanted);
      return done;
    },
  }),

  operation(`POST ${path}/cancel`, {
    body: month,
    answer: (call) => {
      const wanted = toText(call.body);
      requireInTime(call, wanted);
      const own = preferencesOf(call.data, call.teacher);
      own.submitted = own.submitted.filter((other) => other !== wanted);
      return done;
    },
  }),

  operation(`GET ${path}/teacher-option`, {
    answer: ({ data, teacher }) => ({ data: preferencesOf(data, teacher).options }),
  }),

  operation(`POST ${path}/teacher-option`, {
    body: listOf({ days: listOf(number), startTime: time, endTime: time }),
    answer: ({ data, teacher, body }) => {
      preferencesOf(data, teacher).options = body;
      return done;
    },
  }),

  operation(`POST ${path}/batch-set/time`, {
    body: { ...month, detailList: listOf(entry) },
    answer: (call) => {
      const { detailList } = call.body;
      const wanted = toText(call.body);
      if (detailList.some(({ date }) => monthOf(date) !== wanted)) {
        throw new WrongRequest(`body.detailList has days outside ${wanted}`);
      }
      requireOpen(call, wanted);
      for (const { date } of detailList) requireNoLeave(call, date);
      for (const wish of detailList) setTime(call, wish);
      return done;
    },
  }),

  operation(`POST ${path}/time`, {
    body: entry,
    answer: (call) => {
      requireOpen(call, monthOf(call.body.date));
      requireNoLeave(call, call.body.date);
      setTime(call, call.body);
      return done;
    },
  }),

  operation(`DELETE ${path}/time/:date{.+}`, {
    answer: (call) => {
      requireOpen(call, monthOf(call.params.date));
      removeDay(call, call.params.date);
      return done;
    },
  }),

  operation(`POST ${path}/leave`, {
    body: {
      id: optional(number),
      leaveTypeId: number,
      leaveType: oneOf(1, 2, 3, 4, 5, 6, 7, 99),
      leavePeriod: optional(oneOf(1, 2, 3, 4)),
      leaveDate: day,
      leaveTimeStart: optional(time),
      leaveTimeHours: optional(number),
      overtimeDate: optional(day),
      reason: text,
    },
    answer: (call) => {
      const { data, institution, teacher, body } = call;
      const { leaveDate: date } = body;
      requireOpen(call, monthOf(date));
      requireNoAppliedLeave(call, date);
      const { days } = preferencesOf(data, teacher);
      const former = days.find((other) => other.date === date);
      if (former?.time) refuse('SET_PREFERENCE_ERROR_HAS_TIME');
      if (former?.leave && former.leave.id !== body.id) {
        refuse('SET_PREFERENCE_ERROR_HAS_LEAVE_HOPE');
      }
      const refusal = refuseLeave({ data, institution, applicant: teacher }, body);
      if (refusal === 'PERIOD_MEANWHILE_OVERTIMEDATE_LEAVE') {
        refuse('SET_PREFERENCE_ERROR_HAS_OVERTIME_APPLY');
      }
      if (refusal) refuse(refusal);
      const id = body.id ?? 1 + Math.max(0, ...days.map(({ leave }) => leave?.id ?? 0));
      removeDay(call, date).days.push({ date, leave: { ...body, id } });
      return done;
    },
  }),

  operation(`DELETE ${path}/leave/:date{.+}`, {
    answer: (call) => {
      requireOpen(call, monthOf(call.params.date));
      removeDay(call, call.params.date);
      return done;
    },
  }),
];
