/*
 * Defines the items that can be noted in the contact book and assigns them to grades. All
 * institutions share one list of items, and each grade refers to them by id, in separate rows for
 * parents and teachers. A further setting tells whether the grade uses the book and when its pages
 * may go out. Saving a teacher's page checks against all three, so a change of ids, codes or
 * stopped here changes which pages are accepted.
 */
import type {
  ContactBookGradeItem,
  ContactBookGradeSetting,
  ContactBookItem,
} from '@/features/contactBook/types';
import type { Start } from '../../data/shared.ts';

/** The numbers of the service. */
export const itemTarget = { parent: 1, teacher: 2, both: 3 } as const;
/**
 * The items of type choice bring their own options; no item below uses radio. The constants keep
 * their literal types through as const.
 */
export const itemType = {
  text: 1,
  image: 2,
  choice: 3,
  radio: 4,
  range: 5,
  temperature: 6,
} as const;
/**
 * An item for both sides is one entry whose id stands in the rows of parents and of teachers, as
 * item 8 does. Codes order the items within one side, so items 1 and 6 can share code 10.
 */
const { parent, teacher, both } = itemTarget;

/**
 * Spread first in each item, so that what follows replaces a default, such as a maxRecordCount of
 * 3.
 */
const plain = { required: false, stopped: false, maxRecordCount: 1, recordTimeOption: 0 } as const;
const timed = { ...plain, recordTimeOption: 1 } as const;
const meals = ['完食', 'ほぼ完食', '半分くらい', '少しだけ'];

/** What the institutions ask parents and teachers to note. */
export const createItems = (): ContactBookItem[] => [
  {
    ...plain,
    id: 1,
    code: 10,
    name: 'ご家庭での様子',
    type: itemType.text,
    target: parent,
    builtInName: 'summary',
    required: true,
  },
  {
    ...plain,
    id: 2,
    code: 20,
    name: 'ご家庭の写真',
    type: itemType.image,
    target: parent,
    builtInName: 'summaryPic',
    maxRecordCount: 3,
  },
  {
    ...plain,
    id: 3,
    code: 30,
    name: '睡眠',
    type: itemType.range,
    target: parent,
    builtInName: 'parentSleep',
  },
  {
    ...plain,
    id: 4,
    code: 40,
    name: '朝食',
    type: itemType.choice,
    target: parent,
    options: meals,
  },
  { ...plain, id: 5, code: 50, name: 'お迎えの方', type: itemType.text, target: parent },
  {
    ...plain,
    id: 6,
    code: 10,
    name: '園での様子',
    type: itemType.text,
    target: teacher,
    builtInName: 'summary',
    required: true,
  },
  {
    ...plain,
    id: 7,
    code: 20,
    name: '園の写真',
    type: itemType.image,
    target: teacher,
    builtInName: 'summaryPic',
    maxRecordCount: 6,
  },
  {
    ...timed,
    id: 8,
    code: 60,
    name: '体温',
    type: itemType.temperature,
    target: both,
    maxRecordCount: 3,
  },
  {
    ...timed,
    id: 9,
    code: 70,
    name: '排便',
    type: itemType.choice,
    target: both,
    options: ['ふつう', 'やわらかい', 'かたい', '水のような便'],
    maxRecordCount: 4,
  },
  {
    ...plain,
    id: 10,
    code: 80,
    name: '給食',
    type: itemType.choice,
    target: teacher,
    options: meals,
  },
  {
    ...plain,
    id: 11,
    code: 90,
    name: '午睡',
    type: itemType.range,
    target: teacher,
    maxRecordCount: 2,
  },
  {
    ...plain,
    id: 12,
    code: 100,
    name: '作品の写真',
    type: itemType.image,
    target: teacher,
    maxRecordCount: 2,
  },
  { ...plain, id: 13, code: 110, name: 'お願い', type: itemType.text, target: teacher },
  {
    ...plain,
    id: 14,
    code: 75,
    name: '機嫌',
    type: itemType.choice,
    target: teacher,
    options: ['よい', 'ふつう', 'わるい'],
    stopped: true,
  },
];

/**
 * Age decides below. Grades under three have items 9 and 11, older ones do not. Age 5 in
 * institution 303 gets no item rows, so checkSaved finds no ids and rejects a page. Age 5 in 301
 * has isUsed false and is answered with GRADE_SETTING_NOT_FOUND. Only grades under three get a
 * time for scheduled publishing: 16:30 at age 2, otherwise 17:00.
 */
type Grades = Start['grades'];

/** The oldest no longer sleep at noon; one grade has been set up, but nobody has chosen its items. */
export const createGradeItems = ({ grades }: { grades: Grades }): ContactBookGradeItem[] =>
  grades
    .filter(({ institutionId, age }) => institutionId !== 303 || age !== 5)
    .flatMap(({ id: gradeId, age }) => [
      { gradeId, target: parent, itemIds: age < 3 ? [1, 2, 3, 4, 5, 8, 9] : [1, 2, 3, 5, 8] },
      {
        gradeId,
        target: teacher,
        itemIds: age < 3 ? [6, 7, 8, 9, 10, 11, 12, 13, 14] : [6, 7, 8, 10, 12, 13],
      },
    ]);

/** Those who leave for school next year have no contact book in the first institution. */
export const createGradeSettings = ({ grades }: { grades: Grades }): ContactBookGradeSetting[] =>
  grades.map(({ id: gradeId, institutionId, age }) => ({
    gradeId,
    isUsed: institutionId !== 301 || age < 5,
    ...(age < 3 && {
      allowSchedulePublic: true,
      schedulePublicTime: age === 2 ? '16:30' : '17:00',
    }),
  }));
