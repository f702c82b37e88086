/*
 * Builds the starting collections around the guidance records: the records themselves, stage
 * settings, passwords, templates, earlier inputs and monthly memos. The functions work
 * independently of each other on the same start data. Only the guidance records and the memos draw
 * random values; the others follow from the start data and fixed texts. Ages tie the parts
 * together, since an age picks both the stages and the grade goal.
 */
import type { DaycareStageKey } from '@/common/constant';
import type {
  DaycareInputHistory,
  DaycareModel,
  DaycareStageSetting,
  DaycareTemplate,
  KidAttendanceMemo,
} from '@/features/daycare/types';
import { dayText } from '../../data/dates.ts';
import type { Start } from '../../data/shared.ts';
import { sealUrl } from '../../pictures.ts';
import { teachersOfClass } from './people.ts';
import {
  cares,
  evaluations,
  gradeGoals,
  growths,
  healths,
  monthMemos,
  personalGoals,
  remarks,
} from './texts.ts';

/**
 * A stored record has to have an id, whereas one sent for saving may come without.
 */
type GuidanceRecord = DaycareModel & { id: number };

/** The stages from birth on: the children who turn three in the year have two. */
const stagesOfAge: DaycareStageKey[][] = [[0], [10], [20, 25], [30], [40], [50]];

/** The records of former years are complete, those of the present one have only just been begun. */
export function createGuidanceRecords(start: Start): GuidanceRecord[] {
  const { random, today, kids, classes, grades, teachers, institutions } = start;
  let id = 71_001;
  return kids.flatMap((kid) => {
    const institution = institutions.find((it) => it.id === kid.institutionId);
    const kidClass = classes.find((it) => it.id === kid.classId);
    const age = grades.find((grade) => grade.id === kidClass?.gradeId)?.age;
    // A kid without a known institution or grade gets no records. The age is compared with
    // undefined because 0 is a valid age.
    if (!institution || age === undefined) return [];
    const { workYear } = institution;
    // The later of the year of enrolment and the year in which the kid was of age 0. With work
    // year 2024, age 4 and enrolment in 2022 this is 2022, not 2020. Without the second bound,
    // ageThen could fall below 0.
    const firstYear = Math.max(Number(kid.enrollmentDate.slice(0, 4)), workYear - age);
    // The first teacher listed for the institution is taken as its principal, so this depends on
    // the order of the teachers.
    const principal = teachers.find((teacher) => teacher.institutionId === institution.id);
    // Either may be missing in a class with fewer than two such teachers; the names and seals
    // below are then empty texts.
    const [leader, deputy] = teachersOfClass(teachers, kid.classId);

    // Both ends count: 2022 to 2024 gives 3 years, oldest first. Former years are all kept, and a
    // number is drawn only for the present one.
    return Array.from({ length: workYear - firstYear + 1 }, (_, index) => firstYear + index)
      .filter((year) => year < workYear || random.chance(0.6))
      .map((year): GuidanceRecord => {
        // Counts back from the present age: a kid of 4 in 2024 was 2 in 2022, and so had the
        // stages 20 and 25.
        const ageThen = age - (workYear - year);
        // An age with a single stage uses it for both names, so the choice between them below
        // makes no difference there.
        const [young = 0, turned = young] = stagesOfAge[ageThen] ?? [];
        // Also sets clientDate: 8 March of the following year for a former record, 8 June of the
        // same year for a present one, as Date counts months from 0.
        const isPast = year < workYear;
        // Compared as text, which is right only while both dates are written alike with the year
        // first. Records of former years keep the younger stage.
        const hasTurned = !isPast && kid.oneDayTo3yearsOld <= dayText(today);
        const isDone = isPast || random.chance(0.3);
        // The count of attendance is what remains after the absences: 240 days with 10 absences
        // give 230.
        const schoolDayCount = isPast ? random.between(235, 243) : random.between(44, 48);
        const absenceCount = random.between(0, isPast ? 14 : 4);
        // For texts written at the end: they stay empty, and nothing is drawn, until the record is
        // done. The two goals are filled in either case.
        const write = (texts: string[]) => (isDone ? random.pick(texts) : '');
        return {
          id: id++,
          kidId: kid.id,
          year,
          teacherId: principal?.id ?? 0,
          institutionId: institution.id,
          stage: hasTurned ? turned : young,
          gradeGoal: gradeGoals[ageThen] ?? '',
          personalGoal: random.pick(personalGoals),
          evaluation: write(evaluations),
          remark: write(remarks),
          schoolDayCount,
          attendanceCount: schoolDayCount - absenceCount,
          absenceCount,
          kidRelated: write(growths),
          kidAttention: write(cares),
          kidOtherStatus: write(healths),
          principal: principal?.name ?? '',
          principalChopUrl: principal ? sealUrl(principal.name) : '',
          gradeLeader: leader?.name ?? '',
          gradeLeaderChopUrl: leader?.chopUrl ?? '',
          deputy: deputy?.name ?? '',
          deputyChopUrl: deputy?.chopUrl ?? '',
          isPrintPrincipalChop: 1,
          isPrintGradeLeaderChop: leader ? 1 : 0,
          isPrintDeputyChop: 0,
          className: null,
          kidClassCode: null,
          isDone: isDone ? 1 : 0,
          clientDate: new Date(isPast ? year + 1 : year, isPast ? 2 : 5, 8, 15).toISOString(),
        };
      });
  });
}

/** Every institution uses other stages; the children of the others get no record. */
const unusedStages: Record<number, number[]> = { 301: [-1], 302: [-1, 0], 303: [-1, 0, 10, 20] };

/**
 * Each institution gets a setting for all eight stages, and an institution not listed above uses
 * them all. The goal goes by tens: stage 25 takes the goal at 2, and stage -1 is raised to 0.
 */
export const createStageSettings = ({ institutions }: Start) =>
  institutions.flatMap(({ id: institutionId }) =>
    ([50, 40, 30, 25, 20, 10, 0, -1] as const).map((stage) => ({
      institutionId,
      stage,
      inUse: unusedStages[institutionId]?.includes(stage) ? 0 : 1,
      gradeGoal: gradeGoals[Math.max(0, Math.floor(stage / 10))] ?? '',
    })),
  ) satisfies DaycareStageSetting[];

/** What must be typed before records are seen or written. */
export const createPasswords = ({ institutions }: Start) =>
  institutions.map(({ id: institutionId }) => ({
    institutionId,
    viewing: institutionId === 303 ? 'hidamari1' : '',
    editing: institutionId === 301 ? '' : 'hidamari1',
  }));

/**
 * A teacherId of null marks a template of the institution itself.
 */
type OwnTemplate = DaycareTemplate & { institutionId: number; teacherId: number | null };

/**
 * The order matters: the position plus one is the type of the template, so gradeGoals are type 1
 * and healths type 6.
 */
const templateTexts = [gradeGoals, personalGoals, evaluations, growths, cares, healths];

/** Templates of the institutions, and of a few teachers. */
export function createTemplates({ institutions, teachers }: Start): OwnTemplate[] {
  const owners = [
    ...institutions.map(({ id }) => ({ institutionId: id, teacherId: null })),
    ...teachers.slice(0, 3).map(({ id, institutionId }) => ({ institutionId, teacherId: id })),
  ];
  // Runs on across all owners and types, so that ids are unique in the whole collection.
  let id = 501;
  // Empty texts are left out, and teachers get only those at odd positions. Codes are counted
  // after this filter, so they begin at 1 without gaps for each owner and type: a teacher's texts
  // at 1 and 3 get the codes 1 and 2.
  return owners.flatMap((owner) =>
    templateTexts.flatMap((texts, index) =>
      texts
        .filter((text, at) => text && (owner.teacherId === null || at % 2 === 1))
        .map((content, at) => {
          const type = (index + 1) as DaycareTemplate['type'];
          return { ...owner, id: id++, code: at + 1, content, type };
        }),
    ),
  );
}

/** What teachers have typed before. */
export const createInputs = ({
  teachers,
}: Start): (DaycareInputHistory & {
  /**
   * The owner of the input. Ids go by the teacher's position: 1 to 4 for the first, 11 to 14 for
   * the second.
   */
  teacherId: number;
})[] =>
  teachers.slice(0, 3).flatMap(({ id: teacherId }, index) => [
    { id: index * 10 + 1, teacherId, inputType: 1, content: gradeGoals[4] ?? '' },
    { id: index * 10 + 2, teacherId, inputType: 2, content: personalGoals[index] ?? '' },
    { id: index * 10 + 3, teacherId, inputType: 3, content: evaluations[index] ?? '' },
    { id: index * 10 + 4, teacherId, inputType: 4, content: growths[index] ?? '' },
  ]);

/** What was noted month by month; most months need no word, and some kids never did. */
export const createMemos = ({ random, kids, today }: Start): KidAttendanceMemo[] =>
  kids
    .filter(({ id }) => id % 7 !== 0)
    .map(({ id: kidId }) => ({
      kidId,
      kidMonthMemos: [4, 5, 6]
        .filter((month) => month <= today.getMonth() + 1)
        .map((month) => ({ month, memo: random.chance(0.3) ? random.pick(monthMemos) : '' })),
    }));
