/*
 * Serves the punch stations: how they are set up, the search for a kid, its siblings, the punch
 * itself and the QR codes. A station can first ask checkpunchexist whether a time is already
 * there, and then send punchrecord, which overwrites it without asking. Both work on today's
 * record in data.punches, which the day list shares. The day always comes from the "now" of the
 * call and not from the request.
 */
import type { PunchExistRow, PunchKid, PunchOption } from '@/features/punch/types';
import type { PunchQrCodeRecord } from '@/features/station/types';
import { dayText, timeText } from '../../data/dates.ts';
import type { NurseryData } from '../../data/index.ts';
import type { Kid } from '../../data/kids.ts';
import { isEnrolled } from '../../data/people.ts';
import { operation } from '../../operations.ts';
import { drawQrCode } from '../../qrCode.ts';
import { findOwn, ofInstitution, pick } from '../../records.ts';
import { listOf, number, oneOf, text, WrongRequest } from '../../shapes.ts';
import { openStaffCode } from '../staffPunches/codes.ts';
import { dayListOperations } from './dayList.ts';
import { classOf, findPunch, openPunch } from './lookups.ts';
import { createPunches, createPunchStation } from './records.ts';

/**
 * The keys are the names under which the operations find these records in data.
 */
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

function toPunchKid(data: NurseryData, kid: Kid): PunchKid {
  const kidClass = classOf(data, kid);
  return {
    ...pick(kid, 'id', 'name', 'furiGana'),
    classType: kidClass?.classType ?? 0,
    className: kidClass?.name ?? '',
  };
}

const path = '/api/teaching/v3/punchmanage';
/**
 * 1 is the arrival and 2 the departure, both when checking and when recording.
 */
const punchType = oneOf(1, 2);
/** The stations that ask for a code. */
const forKids = 2;
const forStaff = 4;

export const operations = [
  ...dayListOperations,

  operation(`GET ${path}/option`, {
    // An institution without an entry gets 3, so both ways are open to it; 302 has an entry and
    // gets 2.
    answer: ({ data, institution }) => ({
      data: { punchWay: data.punchStation.punchWays[institution.id] ?? 3 } satisfies PunchOption,
    }),
  }),

  operation(`POST ${path}/searchkids`, {
    body: { searchMode: oneOf(1, 3), searchString: oneOf('', ...Object.keys(rows)) },
    answer: ({ data, institution, body: { searchMode, searchString }, now }) => {
      // Both sides must agree: mode 3 needs the head of a row and mode 1 an empty string. Mode 1
      // with "か" is refused, and so is mode 3 with nothing.
      if ((searchMode === 3) !== (searchString !== '')) {
        throw new WrongRequest(`mode ${searchMode} does not go with "${searchString}"`);
      }
      // Voiced sounds belong to their plain row, so a name that begins with "が" is found under
      // "か".
      const isFound = ({ furiGana }: Kid) =>
        searchMode === 1 || rows[searchString]?.includes(furiGana.charAt(0));
      // The filter has made a new array, so sorting it leaves the order of the stored kids alone.
      return {
        data: ofInstitution(data.kids, institution)
          .filter((kid) => isEnrolled(kid, dayText(now)) && isFound(kid))
          .sort((a, b) => (a.furiGana < b.furiGana ? -1 : 1))
          .map((kid) => toPunchKid(data, kid)),
      };
    },
  }),

  operation(`POST ${path}/zt/children`, {
    body: { kidId: number },
    answer: ({ data, institution, body: { kidId }, now }) => {
      const [kid] = findOwn(data.kids, [kidId], institution);
      // The kid asked for is in the answer too, as long as it is enrolled. An unknown kid has no
      // family to compare with, which gives an empty list.
      return {
        data: data.kids
          .filter((other) => other.familyId === kid?.familyId && isEnrolled(other, dayText(now)))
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
            // A record alone proves nothing: after the arrival it exists with an empty departure,
            // and that counts as not punched.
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
        // Only the half that was punched is written, so a departure keeps the arrival and its
        // guardian. A second punch of the same type replaces the first.
        Object.assign(
          punch,
          body.punchType === 1
            ? { goSchoolPunchTime: timeText(now), goSchoolGuardianId: guardianId }
            : { leaveSchoolPunchTime: timeText(now), leaveSchoolGuardianId: guardianId },
        );
      }
    },
  }),

  operation('POST /api/worker/v4/qrcode/zt/create', {
    body: { punchQrCodeSource: oneOf(forKids, forStaff) },
    answer: ({ data, institution, body, now }) => {
      const { punchStation } = data;
      const serverTime = new Date(now.getTime() + punchStation.clockOffset);
      // Counted from the shifted clock, so both times move together: at 9:00 with an offset of one
      // minute, the service says 9:01 and the code ends at 9:06.
      const overdue = new Date(serverTime.getTime() + punchStation.validity).toISOString();
      // A code for kids carries its institution and end in its own text, and nothing is stored for
      // it here.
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
