/*
 * Answers the staff's requests to see the punches of a day and to correct them. The list joins
 * each wanted kid with its class, grade and punch, and fills the gaps with blanks, so a kid who
 * never came still has a row. A correction writes into the same punch records the list reads, so
 * the next list shows it.
 */
import type { PunchRecordRow } from '@/features/punch/types';
import type { NurseryData } from '../../data/index.ts';
import type { Kid } from '../../data/kids.ts';
import { may } from '../../data/rights.ts';
import { operation } from '../../operations.ts';
import { findOwn, ofInstitution, pick } from '../../records.ts';
import { day, flag, listOf, number, oneOf, textLike, WrongRequest } from '../../shapes.ts';
import { classOf, findPunch, openPunch } from './lookups.ts';
import { byTeacher } from './records.ts';

const path = '/api/teaching/v3/punchmanage';
/**
 * The group is optional, so an empty string passes and clears a time. "09:05" and "23:59" pass,
 * "9:05" and "24:00" do not.
 */
const timeOrNothing = textLike('"HH:mm" or nothing', /^([01]\d:[0-5]\d|2[0-3]:[0-5]\d)?$/);

function toRow(data: NurseryData, kid: Kid, date: string): PunchRecordRow {
  const kidClass = classOf(data, kid);
  // Only looks, and never opens a record: reading a list must not leave empty punches behind.
  const punch = findPunch(data, kid.id, date);
  return {
    ...pick(kid, 'name', 'gender', 'avatar', 'enrollmentDate', 'withdrawDate', 'graduateDate'),
    kidId: kid.id,
    code: kid.numberInClass,
    gradeName: data.grades.find(({ id }) => id === kidClass?.gradeId)?.name ?? '',
    classType: kidClass?.classType ?? 0,
    className: kidClass?.name ?? '',
    goSchoolPunchTime: punch?.goSchoolPunchTime ?? '',
    leaveSchoolPunchTime: punch?.leaveSchoolPunchTime ?? '',
    goSchoolGuardianId: punch?.goSchoolGuardianId ?? 0,
    leaveSchoolGuardianId: punch?.leaveSchoolGuardianId ?? 0,
    hasApply: punch?.hasApply ?? false,
  };
}

/** The staff's list of a day, and its corrections. */
export const dayListOperations = [
  operation(`POST ${path}/zt/list`, {
    body: {
      date: day,
      viewMode: oneOf(1),
      entryMode: oneOf(1),
      classIdList: listOf(number),
      clubIdList: listOf(number),
      includeNoClassKids: flag,
    },
    answer: ({ data, institution, body }) => {
      // Class and club are alternatives: a kid without a class is listed through its club even
      // when includeNoClassKids is off.
      const isWanted = ({ classId, clubIds }: Kid) =>
        (classId === null ? body.includeNoClassKids : body.classIdList.includes(classId)) ||
        clubIds.some((id) => body.clubIdList.includes(id));
      return {
        data: ofInstitution(data.kids, institution)
          .filter(isWanted)
          .map((kid) => toRow(data, kid, body.date)),
      };
    },
  }),

  operation(`POST ${path}/zt/modifypunch`, {
    body: {
      kidId: number,
      date: day,
      goSchoolPunchTime: timeOrNothing,
      leaveSchoolPunchTime: timeOrNothing,
    },
    answer: ({ data, institution, teacher, body }) => {
      if (!may(teacher, '打刻実績_編集')) throw new WrongRequest('May not correct punches.', 403);
      const [kid] = findOwn(data.kids, [body.kidId], institution);
      // Has to come before openPunch, which would need the kid to add a record.
      if (!kid) return { success: true };
      const punch = openPunch(data, kid, body.date);
      // Who brought the kid is still known when only the time was wrong.
      const guardian = (time: string, id: number) => (time ? id || byTeacher : 0);
      // The old ids are read before anything is assigned. A new arrival on an empty record turns 0
      // into -1, the teacher; clearing the time sets 0 again.
      Object.assign(punch, {
        ...pick(body, 'goSchoolPunchTime', 'leaveSchoolPunchTime'),
        goSchoolGuardianId: guardian(body.goSchoolPunchTime, punch.goSchoolGuardianId),
        leaveSchoolGuardianId: guardian(body.leaveSchoolPunchTime, punch.leaveSchoolGuardianId),
      });
      return { success: true };
    },
  }),
];
