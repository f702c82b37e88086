import type {
  PunchExistRow,
  PunchKid,
  PunchOption,
  PunchQrCodeRecord,
  PunchRecordRow,
} from '@/features/punch/types';
import { dayText, timeText } from '../../data/dates.ts';
import type { NurseryData } from '../../data/index.ts';
import type { Kid } from '../../data/kids.ts';
import { may } from '../../data/rights.ts';
import { operation } from '../../operations.ts';
import { drawQrCode } from '../../qrCode.ts';
import { findOwn, ofInstitution, pick } from '../../records.ts';
import { day, flag, listOf, number, oneOf, text, textLike, WrongRequest } from '../../shapes.ts';
import { openStaffCode } from '../staffPunches/codes.ts';
import { byTeacher, createPunches, createPunchStation, type Punch } from './records.ts';

export const records = { punches: createPunches, punchStation: createPunchStation };

/** By the head of each row of the syllabary. */
const rows: Record<string, string> = {
  あ: 'あいうえお',
  か: 'かきくけこがぎぐげご',
  さ: 'さしすせそざじずぜぞ',
  た: 'たちつてとだぢづでど',
  な: 'なにぬねの',
  は: 'はひふへほばびぶべぼぱぴぷぺぽ',
  ま: 'まみむめも',
  や: 'やゆよ',
  ら: 'らりるれろ',
  わ: 'わをん',
};
const timeOrNothing = textLike('"HH:mm" or nothing', /^([01]\d:[0-5]\d|2[0-3]:[0-5]\d)?$/);

const classOf = ({ classes }: NurseryData, kid: Kid) =>
  classes.find(({ id }) => id === kid.classId);

function toPunchKid(data: NurseryData, kid: Kid): PunchKid {
  const kidClass = classOf(data, kid);
  return {
    ...pick(kid, 'id', 'name', 'furiGana'),
    classType: kidClass?.classType ?? 0,
    className: kidClass?.name ?? '',
  };
}

const isThere = ({ withdrawDate }: Kid, now: Date) =>
  withdrawDate === null || withdrawDate >= dayText(now);

const findPunch = ({ punches }: NurseryData, kidId: number, date: string) =>
  punches.find((punch) => punch.kidId === kidId && punch.date === date);

/** The record of the kid's day, which begins with its first punch. */
export function openPunch(data: NurseryData, { id, institutionId }: Kid, date: string): Punch {
  const found = findPunch(data, id, date);
  if (found) return found;
  const punch: Punch = {
    institutionId,
    kidId: id,
    date,
    goSchoolPunchTime: '',
    leaveSchoolPunchTime: '',
    goSchoolGuardianId: 0,
    leaveSchoolGuardianId: 0,
    hasApply: false,
  };
  data.punches.push(punch);
  return punch;
}

function toRow(data: NurseryData, kid: Kid, date: string): PunchRecordRow {
  const kidClass = classOf(data, kid);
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

const path = '/api/teaching/v3/punchmanage';
const punchType = oneOf(1, 2);
/** The stations that ask for a code. */
const forKids = 2;
const forStaff = 4;

export const operations = [
  operation(`GET ${path}/option`, {
    answer: ({ data, institution }) => ({
      data: { punchWay: data.punchStation.punchWays[institution.id] ?? 3 } satisfies PunchOption,
    }),
  }),

  operation(`POST ${path}/searchkids`, {
    body: { searchMode: oneOf(1, 3), searchString: oneOf('', ...Object.keys(rows)) },
    answer: ({ data, institution, body: { searchMode, searchString }, now }) => {
      if ((searchMode === 3) !== (searchString !== '')) {
        throw new WrongRequest(`mode ${searchMode} does not go with "${searchString}"`);
      }
      const isFound = ({ furiGana }: Kid) =>
        searchMode === 1 || rows[searchString]?.includes(furiGana.charAt(0));
      return {
        data: ofInstitution(data.kids, institution)
          .filter((kid) => isThere(kid, now) && isFound(kid))
          .sort((a, b) => (a.furiGana < b.furiGana ? -1 : 1))
          .map((kid) => toPunchKid(data, kid)),
      };
    },
  }),

  operation(`POST ${path}/zt/children`, {
    body: { kidId: number },
    answer: ({ data, institution, body: { kidId }, now }) => {
      const [kid] = findOwn(data.kids, [kidId], institution);
      return {
        data: data.kids
          .filter((other) => other.familyId === kid?.familyId && isThere(other, now))
          .map((other) => toPunchKid(data, other)),
      };
    },
  }),

  operation(`POST ${path}/checkpunchexist`, {
    body: { kidIdList: listOf(number), punchType },
    answer: ({ data, institution, body, now }) => {
      const time = body.punchType === 1 ? 'goSchoolPunchTime' : 'leaveSchoolPunchTime';
      return {
        data: findOwn(data.kids, body.kidIdList, institution).flatMap(
          ({ id, name }): PunchExistRow[] => {
            const punch = findPunch(data, id, dayText(now));
            if (!punch?.[time]) return [];
            const times = pick(punch, 'goSchoolPunchTime', 'leaveSchoolPunchTime');
            return [{ kidId: id, name, ...times }];
          },
        ),
      };
    },
  }),

  operation('POST /api/teaching/v4/punchmanage/zt/punchrecord', {
    body: {
      punchKidCon: listOf({ kidId: number, kidName: text, guardianId: number }),
      punchType,
    },
    answer: ({ data, institution, body, now }) => {
      const ids = body.punchKidCon.map(({ kidId }) => kidId);
      for (const [index, kid] of findOwn(data.kids, ids, institution).entries()) {
        const punch = openPunch(data, kid, dayText(now));
        const guardianId = body.punchKidCon[index]?.guardianId ?? 0;
        Object.assign(
          punch,
          body.punchType === 1
            ? { goSchoolPunchTime: timeText(now), goSchoolGuardianId: guardianId }
            : { leaveSchoolPunchTime: timeText(now), leaveSchoolGuardianId: guardianId },
        );
      }
      return { success: true };
    },
  }),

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
      if (!kid) return { success: true };
      const punch = openPunch(data, kid, body.date);
      // Who brought the kid is still known when only the time was wrong.
      const guardian = (time: string, id: number) => (time ? id || byTeacher : 0);
      Object.assign(punch, {
        ...pick(body, 'goSchoolPunchTime', 'leaveSchoolPunchTime'),
        goSchoolGuardianId: guardian(body.goSchoolPunchTime, punch.goSchoolGuardianId),
        leaveSchoolGuardianId: guardian(body.leaveSchoolPunchTime, punch.leaveSchoolGuardianId),
      });
      return { success: true };
    },
  }),

  operation('POST /api/worker/v4/qrcode/zt/create', {
    body: { punchQrCodeSource: oneOf(forKids, forStaff) },
    answer: ({ data, institution, body, now }) => {
      const { punchStation } = data;
      const serverTime = new Date(now.getTime() + punchStation.clockOffset);
      const overdue = new Date(serverTime.getTime() + punchStation.validity).toISOString();
      const content =
        body.punchQrCodeSource === forStaff
          ? openStaffCode(data, { institutionId: institution.id, overdue })
          : `punch/${institution.id}/${overdue}`;
      return {
        data: {
          image: drawQrCode(content),
          overdue,
          serverTime: serverTime.toISOString(),
        } satisfies PunchQrCodeRecord,
      };
    },
  }),
];
