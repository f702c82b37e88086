/*
 * Describes the request bodies for applications, and turns chosen details into the form in which
 * they are kept. The shapes check types, allowed numbers and text patterns without knowing the
 * item. `readChoices` does the second step: it compares the given details with what the item
 * offers and throws a `WrongRequest` where they differ.
 */
import {
  either,
  flag,
  listOf,
  nullable,
  number,
  oneOf,
  optional,
  type Shaped,
  text,
  textLike,
  WrongRequest,
} from '../../shapes.ts';
import type { Choices } from './choices.ts';
import { daycareType, type Item, snapStatus } from './items.ts';

/**
 * The two time patterns below spell this text out as well, so all three have to change together.
 */
const NOT_USED = '利用なし';
const anyStatus = oneOf(...Object.values(snapStatus));
const anyDaycare = optional(nullable(oneOf(...Object.values(daycareType))));
const bit = oneOf(0, 1);
const time = textLike('a time or 利用なし', /^(\d\d:\d\d|利用なし)$/);
const times = textLike('two times or 利用なし', /^(\d\d:\d\d,\d\d:\d\d|利用なし)$/);
/**
 * `[^]` matches line breaks too, which a dot would not.
 */
const remark = textLike('a text of 100 characters', /^[^]{0,100}$/);

/**
 * The fixed width of the two days, year first, lets the handler compare them as text.
 */
export const recordQuery = {
  applyCategoryId: nullable(number),
  status: number,
  startDate: textLike('a day', /^\d{4}-\d\d-\d\d$/),
  endDate: textLike('a day', /^\d{4}-\d\d-\d\d$/),
};

const sorted = {
  property: oneOf('goSchoolTime', 'leaveSchoolTime'),
  value: oneOf('asc', 'desc'),
};

/**
 * Either the rows of some classes and clubs in the wanted states, or the approved ones in order of
 * a time. The handler tells the two apart by `classIds`.
 */
export const snapQuery = either(
  { recordId: number, classIds: listOf(number), clubIds: listOf(number), status: number },
  { recordId: number, status: oneOf(snapStatus.approved), headerSort: optional(sorted) },
);

/**
 * `snapIdList` and `monthlySnapList` are both optional, because the kind of change decides which
 * is needed; `changeStatus` checks that.
 */
export const statusChange = {
  status: anyStatus,
  daycareType: anyDaycare,
  recordId: number,
  dayCancelSnapKidList: listOf({
    kidId: number,
    detail: {
      goSchoolDate: nullable(text),
      leaveSchoolDate: nullable(text),
      holiday: nullable(text),
      snack: bit,
      eatSurvey: oneOf(0),
      milkSurvey: oneOf(0),
      extraClassroom: oneOf(null),
      remark: oneOf(''),
    },
  }),
  snapIdList: optional(listOf(number)),
  monthlySnapList: optional(listOf(number)),
  usedDay: optional(text),
};

/**
 * Everything is optional here, as the item decides what must be given.
 */
const choices = {
  goSchoolDate: optional(time),
  leaveSchoolDate: optional(time),
  holiday: optional(times),
  snack: optional(bit),
  eatSurvey: optional(bit),
  milkSurvey: optional(bit),
  extraClassroom: optional(text),
  remark: optional(remark),
};

export const snapUpdate = {
  snapId: number,
  detail: { ...choices, daycareType: anyDaycare },
  editorEmail: text,
};

export const proxyAdd = {
  masterRecordId: number,
  applyKids: listOf({ kidId: number, recordId: number }),
  snap: { detail: choices, isTeacherApply: oneOf(true), creatorEmail: text },
};

/**
 * Neither text may start or end with a blank. The title takes one character, or a first and a last
 * with up to 48 between them, so 50 at most, and no line breaks; the content may have those.
 */
export const publication = {
  snapIdList: listOf(number),
  kidIdList: listOf(number),
  isPublishSnapForChildren: flag,
  noticeTitle: textLike('a title of 50 characters', /^\S(.{0,48}\S)?$/),
  noticeTextContent: textLike('a text of 200 characters', /^\S([^]{0,198}\S)?$/),
};

/** What was chosen, as it is kept: it must be exactly what the item offers. */
export function readChoices(
  { detail, daycareType: type }: Item,
  given: Shaped<typeof choices>,
): Choices {
  // A morning item offers the arrival time, an afternoon item the leaving time, and `both` offers
  // the two. Without a daycare type there are no times at all. An empty classroom list counts as
  // not offered.
  const offered = {
    goSchoolDate: type === daycareType.morning || type === daycareType.both,
    leaveSchoolDate: type === daycareType.afternoon || type === daycareType.both,
    holiday: type === daycareType.holiday,
    snack: Boolean(detail.snack),
    eatSurvey: Boolean(detail.eatSurvey),
    milkSurvey: Boolean(detail.milkSurvey),
    extraClassroom: Boolean(detail.extraClassroom?.length),
    remark: Boolean(detail.remark),
  };
  for (const [name, isOffered] of Object.entries(offered)) {
    // Throws in both directions. Item 2 offers `leaveSchoolDate`, `snack` and `remark`, so a
    // missing `snack` fails, and so does a given `holiday`.
    if (isOffered !== (Reflect.get(given, name) !== undefined)) {
      throw new WrongRequest(`detail.${name} is ${isOffered ? 'missing' : 'not offered'}`);
    }
  }
  // A declined time is kept as null, the same as one that was not offered.
  const use = (value?: string) => (value === undefined || value === NOT_USED ? null : value);
  return {
    goSchoolDate: use(given.goSchoolDate),
    leaveSchoolDate: use(given.leaveSchoolDate),
    holiday: use(given.holiday),
    snack: given.snack ?? 0,
    eatSurvey: given.eatSurvey ?? 0,
    milkSurvey: given.milkSurvey ?? 0,
    extraClassroom: given.extraClassroom ?? null,
    remark: given.remark ?? null,
  };
}
