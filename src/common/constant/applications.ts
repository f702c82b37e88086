import { enumeration, type EnumValue } from '../enumeration';
import { textOf } from './described';

const hasAllBits = (mask: number, flag: number) => (mask & flag) === flag;

/** The operations of an enumeration of single bits, any set of which travels as one number. */
const flagOperations = <const Flag extends number>(...flags: Flag[]) => ({
  combinedToList: (mask: number) => flags.filter((flag) => hasAllBits(mask, flag)),
  combineAll: () => flags.reduce<number>((mask, flag) => mask | flag, 0),
});

export const ApplyCategoryType = enumeration(
  { ExtendDaycare: 1, LunchApply: 2, ExtraClassroom: 4, Others: 8 },
  flagOperations(1, 2, 4, 8),
);
export type ApplyCategoryType = EnumValue<typeof ApplyCategoryType>;

const MORNING = 1;
const AFTERNOON = 2;
const NORMAL = MORNING | AFTERNOON;

export const DaycareType = enumeration(
  {
    MorningDaycare: 1,
    AfternoonDaycare: 2,
    HolidayDaycare: 4,
    NormalDaycare: 3,
    MorningAndAfternoonDaycare: 3,
  },
  {
    getNormalDaycareType: () => NORMAL,
    isNormalDaycareType: (type: number) => type === NORMAL,
    isContains: hasAllBits,
    hasMorningDaycare: (type: number) => hasAllBits(type, MORNING),
    hasAfternoonDaycare: (type: number) => hasAllBits(type, AFTERNOON),
  },
);
export type DaycareType = EnumValue<typeof DaycareType>;

export const ApplyRecordStatus = enumeration(
  { UnApply: 1, Applying: 2, ApplyEnd: 4 },
  flagOperations(1, 2, 4),
);
export type ApplyRecordStatus = EnumValue<typeof ApplyRecordStatus>;

/** The state of one kid's application. */
export const ApplyRecordSnapStatus = enumeration(
  { Applying: 1, Approve: 2, Reject: 4, Cancel: 8 },
  {
    ...flagOperations(1, 2, 4, 8),
    isContains: hasAllBits,
    hasApplying: (mask: number) => hasAllBits(mask, 1),
    hasApprove: (mask: number) => hasAllBits(mask, 2),
    hasReject: (mask: number) => hasAllBits(mask, 4),
    hasCancel: (mask: number) => hasAllBits(mask, 8),
  },
);
export type ApplyRecordSnapStatus = EnumValue<typeof ApplyRecordSnapStatus>;

/** The period of one kid's application. */
export const ApplySnapType = enumeration(
  { DaySnap: 1, MonthlySnap: 2, DayAndMonthlySnap: 3 },
  { toString: textOf({ 1: '単日', 2: '月極', 3: '月極（個別変更）' }) },
);
export type ApplySnapType = EnumValue<typeof ApplySnapType>;

/** When an item opens or closes, counted from the day of use. */
export const ApplyDateType = enumeration({
  None: 0,
  Yesterday: 1,
  BeforeYesterday: 2,
  BeforeNDays: 3,
  SpecifyDate: 4,
  UsedDay: 5,
});
export type ApplyDateType = EnumValue<typeof ApplyDateType>;

export const ApplyMethod = enumeration({ Auto: 1, Manual: 2 });
export type ApplyMethod = EnumValue<typeof ApplyMethod>;

export const ApplyFeeType = enumeration({ Fixed: 0, Dynamic: 1 });

export const ApplyTimeType = enumeration({ Special: 0, StandardStartTime: 1, StandardEndTime: 2 });

export const ApplyDateSelectMode = enumeration({
  OnlySelectHasNotRecord: 0,
  OnlySelectHasRecord: 1,
});
