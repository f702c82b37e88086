/*
 * Defines what can be applied for: the numbers for kinds and states, the four categories, and the
 * items that every institution offers. An item joins its description and limits with the rules by
 * which its days are made, such as weekdays, opening and closing. `createApplyRecords` turns items
 * into dated records, while `pickChoices` and `readChoices` go by `detail` and `daycareType`.
 * Records refer to an item through its `code`, so changing a code cuts that tie.
 */
import type { ApplyCategory, ApplyGroup } from '@/features/apply/types';

/** The numbers of the service. */
const categoryType = { daycare: 1, lunch: 2, classroom: 4, other: 8 } as const;
/**
 * The checks compare these as whole values, not as bits: code that asks for the morning has to
 * test for `morning` and for `both`.
 */
export const daycareType = { morning: 1, afternoon: 2, both: 3, holiday: 4 } as const;
/**
 * Powers of two, so that a query can ask for several states in one number, such as 2 + 4 = 6 for
 * open and over. A further state would need 8.
 */
export const recordStatus = { before: 1, open: 2, over: 4 } as const;
/**
 * Bits as well, and 15 asks for all four. An application holds one of them at a time, which is why
 * `origins` can use them as keys.
 */
export const snapStatus = { applying: 1, approved: 2, rejected: 4, cancelled: 8 } as const;
/**
 * Says how the start or end of the application period is given. These are plain numbers, not bits
 * to be added. With `days`, the count stands beside it: `applyBeforeDays` for the start and
 * `applyEndDays` for the end.
 */
const dateType = {
  none: 0,
  yesterday: 1,
  beforeYesterday: 2,
  days: 3,
  date: 4,
  usedDay: 5,
} as const;
const method = { auto: 1, manual: 2 } as const;

/** By their order in every institution, with the colour of their items. */
export const categories = [
  { code: 1, name: '預かり保育', type: categoryType.daycare, color: 3 },
  { code: 2, name: '給食・牛乳', type: categoryType.lunch, color: 6 },
  { code: 3, name: '課外教室', type: categoryType.classroom, color: 7 },
  { code: 4, name: '行事・イベント', type: categoryType.other, color: 5 },
] as const satisfies (Omit<ApplyCategory, 'id'> & { color: ApplyColor })[];

type ApplyColor = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9;
type OwnMembers = 'applyCategoryType' | 'applyCategoryName' | 'groupObjects' | 'groupNinteikubuns';

/**
 * Leaving `code` out of `ApplyGroup` first lets it be declared below with a type of its own.
 */
export interface Item extends Omit<ApplyGroup, OwnMembers | 'publishDate' | 'code'> {
  /**
   * Has to be unique and below 100: a group id is the institution's id times 100 plus this code,
   * and `itemOf` gets it back with % 100. A code of 103 would be read as 3.
   */
  code: number;
  /** Of the category, counted from 0. */
  category: 0 | 1 | 2 | 3;
  /**
   * Numbered as `Date.getDay` does it: 0 is Sunday, 3 Wednesday and 6 Saturday.
   */
  weekdays: number[];
  /** The days within a month, all unless given. */
  monthDays?: [first: number, last: number];
  /** From how many days ahead parents can apply, and until when. */
  opensBefore: number;
  /**
   * With 1, the day before is still open and the day itself is over; with 0, the day itself is
   * open too. It has to agree with `applyEndDateType`: in the list below `usedDay` goes with 0,
   * `yesterday` with 1, `beforeYesterday` with 2, and `days` with the number in `applyEndDays`.
   */
  closesBefore: number;
  /** How many of the kids apply for a day. */
  applicants: [fewest: number, most: number];
  /** The youngest that it is for. */
  fromAge: number;
}

/**
 * Monday to Friday. Several items share this one array, so it must not be changed in place.
 */
const everyWeekday = [1, 2, 3, 4, 5];
/**
 * Gives the start of the application period, to be spread into an item. In the list below `count`
 * equals the item's `opensBefore`. `getStatus` reads `opensBefore` alone, so the two have to
 * change together, or the stated start and the status of the records drift apart.
 */
const days = (count: number, time: string) =>
  ({ applyDateType: dateType.days, applyBeforeDays: count, applyDatetime: time }) as const;
/**
 * Goes with a `closesBefore` of 1; items that end on another day write both members themselves.
 * The hour has no part in `getStatus`, which reckons in whole days.
 */
const untilDayBefore = { applyEndDateType: dateType.yesterday, endDatetime: '17:00:00' } as const;

/** What every institution offers. */
export const items: Item[] = [
  {
    code: 1,
    name: '朝の預かり保育',
    shortName: '朝の預かり',
    category: 0,
    daycareType: daycareType.morning,
    content:
      '<p>朝7時30分からお預かりします。</p><p>朝食は済ませてからお越しください。玄関の呼び鈴を鳴らしていただくと、担当の職員がお迎えします。</p>',
    applyMethod: method.auto,
    allowKidCount: 0,
    ...days(30, '09:00:00'),
    ...untilDayBefore,
    detail: { goSchoolDate: ['07:30,08:30'], goSchoolEndDateIsStdTime: 1, snack: 0, remark: 1 },
    weekdays: everyWeekday,
    opensBefore: 30,
    closesBefore: 1,
    applicants: [3, 7],
    fromAge: 1,
  },
  {
    code: 2,
    name: '夕方の預かり保育（おやつつき）',
    shortName: '夕方の預かり',
    category: 0,
    daycareType: daycareType.afternoon,
    content:
      '<p>18時30分までお預かりします。おやつは15時30分ごろです。</p><p>お迎えが遅れるときは、園にお電話ください。</p>',
    applyMethod: method.manual,
    allowKidCount: 1,
    kidCount: 20,
    kidCountAutoStop: 1,
    ...days(30, '09:00:00'),
    applyEndDateType: dateType.usedDay,
    endDatetime: '12:00:00',
    detail: {
      leaveSchoolDate: ['14:30,18:30'],
      leaveSchoolStartDateIsStdTime: 1,
      snack: 1,
      remark: 1,
    },
    weekdays: everyWeekday,
    opensBefore: 30,
    closesBefore: 0,
    applicants: [6, 11],
    fromAge: 0,
  },
  {
    code: 3,
    name: '朝夕の預かり保育',
    shortName: '',
    category: 0,
    daycareType: daycareType.both,
    content:
      '<p>朝と夕方の両方をお預かりします。毎日のご利用は、定期でのお申し込みが便利です。</p>',
    applyMethod: method.manual,
    allowKidCount: 1,
    kidCount: 15,
    kidCountAutoStop: 0,
    ...days(14, '09:00:00'),
    applyEndDateType: dateType.usedDay,
    endDatetime: '07:00:00',
    detail: {
      goSchoolDate: ['07:00,08:30'],
      leaveSchoolDate: ['14:30,19:00'],
      snack: 1,
      remark: 1,
    },
    weekdays: everyWeekday,
    opensBefore: 14,
    closesBefore: 0,
    applicants: [2, 5],
    fromAge: 0,
  },
  {
    code: 4,
    name: '土曜日の預かり保育',
    shortName: '土曜の預かり',
    category: 0,
    daycareType: daycareType.holiday,
    content: '<p>お弁当と水筒をお持ちください。異年齢の合同保育です。</p>',
    applyMethod: method.manual,
    allowKidCount: 1,
    kidCount: 12,
    kidCountAutoStop: 1,
    ...days(21, '09:00:00'),
    applyEndDateType: dateType.beforeYesterday,
    endDatetime: '17:00:00',
    detail: { holiday: ['08:00,09:30'], holidayLeaveSchool: ['14:00,17:00'], snack: 1, remark: 1 },
    weekdays: [6],
    opensBefore: 21,
    closesBefore: 2,
    applicants: [4, 9],
    fromAge: 1,
  },
  {
    code: 11,
    name: 'お弁当の日の給食・牛乳',
    shortName: 'お弁当の日の給食',
    category: 1,
    content: '<p>水曜日はお弁当の日ですが、給食と牛乳もご注文いただけます。</p>',
    applyMethod: method.auto,
    allowKidCount: 0,
    ...days(21, '08:00:00'),
    applyEndDateType: dateType.days,
    applyEndDays: 3,
    endDatetime: '12:00:00',
    detail: { eatSurvey: 1, milkSurvey: 1, remark: 1 },
    weekdays: [3],
    opensBefore: 21,
    closesBefore: 3,
    applicants: [5, 12],
    fromAge: 3,
  },
  {
    code: 21,
    name: 'たいそう教室',
    shortName: '',
    category: 2,
    content: '<p>マット、とび箱、鉄ぼうをします。動きやすい服と上ばきをご用意ください。</p>',
    applyMethod: method.manual,
    allowKidCount: 1,
    kidCount: 16,
    kidCountAutoStop: 0,
    ...days(21, '09:00:00'),
    ...untilDayBefore,
    detail: { extraClassroom: ['年中・年長（15時から）', '年少（16時から）'], remark: 0 },
    weekdays: [4],
    opensBefore: 21,
    closesBefore: 1,
    applicants: [5, 10],
    fromAge: 3,
  },
  {
    code: 31,
    name: '親子クッキング「夏野菜のピザをつくろう」',
    shortName: '親子クッキング',
    category: 3,
    content:
      '<p>園の畑でとれた野菜を使います。</p><p>エプロン、三角巾、手ふきタオルをお持ちください。アレルギーのあるお子さまは、メッセージ欄でお知らせください。</p>',
    applyMethod: method.manual,
    allowKidCount: 1,
    kidCount: 10,
    kidCountAutoStop: 0,
    ...days(30, '09:00:00'),
    ...untilDayBefore,
    detail: { remark: 1 },
    weekdays: [6],
    monthDays: [15, 21],
    opensBefore: 30,
    closesBefore: 1,
    applicants: [6, 9],
    fromAge: 3,
  },
];
