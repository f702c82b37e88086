import type {
  ApplyDayRecord,
  ApplyGroup,
  ApplyMonthlySnapDetail,
  ApplySnapDetail,
  ApplySnapRecord,
} from '@/features/apply/types';
import { dayText } from '../../data/dates.ts';
import type { NurseryData } from '../../data/index.ts';
import { dataRepositoryDetails } from '../../data/masterData.ts';
import { findKid, placeOf } from '../../data/people.ts';
import { omit, pick } from '../../records.ts';
import { categories, snapStatus } from './items.ts';
import { type DayRecord, isWithin, itemOf } from './records.ts';
import type { DaySnap, MonthlySnap } from './snaps.ts';

const snapType = { day: 1, monthly: 2, both: 3 } as const;

/** An item, published to every class that is old enough for it. */
export function toGroup(data: NurseryData, groupId: number): ApplyGroup {
  const { category, fromAge, ...item } = itemOf(groupId);
  const institution = data.institutions.find(({ id }) => id === Math.floor(groupId / 100));
  const { name: applyCategoryName, type: applyCategoryType } = categories[category];
  const grades = data.grades.filter(({ age }) => age >= fromAge).map(({ id }) => id);
  const classes = data.classes.filter(
    (own) => own.institutionId === institution?.id && grades.includes(own.gradeId),
  );
  const kinds = dataRepositoryDetails.filter(({ value }) =>
    (fromAge < 3 ? ['2号認定', '3号認定'] : ['1号認定', '2号認定']).includes(value),
  );
  return {
    ...omit(item, 'weekdays', 'monthDays', 'opensBefore', 'closesBefore', 'applicants'),
    applyCategoryName,
    applyCategoryType,
    publishDate: new Date(institution?.workYear ?? 0, 3, 1, 9).toISOString(),
    groupObjects: classes.map(({ id: classId }) => ({ classId, clubId: null })),
    groupNinteikubuns: kinds.map(({ id: ninteikubunId }) => ({ ninteikubunId })),
  };
}

/** The times of a kid, whatever kind of day care it is. */
function timesOf({ goSchoolDate, leaveSchoolDate, holiday }: DaySnap['choices']) {
  const [arrival = goSchoolDate, leaving = leaveSchoolDate] = holiday?.split(',') ?? [];
  return { goSchoolTime: arrival, leaveSchoolTime: leaving };
}

const usualTimes = ({ rule }: MonthlySnap) => ({
  goSchoolTime: rule.startTime.slice(0, 5),
  leaveSchoolTime: rule.endTime2?.slice(0, 5) ?? null,
});

function createRow(
  data: NurseryData,
  record: DayRecord,
  snap: DaySnap | MonthlySnap,
): Omit<ApplySnapRecord, 'isDaySnap'> {
  const kid = findKid(data, snap.kidId);
  const item = itemOf(record.groupId);
  const isDay = 'recordId' in snap;
  const monthly = isDay ? data.applyMonthlySnaps.find(({ id }) => id === snap.monthlySnapId) : snap;
  const isCancelled = !isDay && snap.cancelledDays.includes(dayText(new Date(record.usedDay)));
  const usual = monthly && usualTimes(monthly);
  const times = isDay ? timesOf(snap.choices) : usual;
  return {
    ...pick(snap, 'id', 'kidId', 'createdAt', 'publicDate'),
    kidName: kid.name,
    kidFuriGana: kid.furiGana,
    kidGender: kid.gender,
    kidAvatar: kid.avatar,
    className: placeOf(data, kid).kidClass?.name ?? '',
    name: item.name,
    snapType: isDay ? (monthly ? snapType.both : snapType.day) : snapType.monthly,
    snapStatus: isCancelled ? snapStatus.cancelled : snap.status,
    usedDay: record.usedDay,
    dayDaycareType: item.daycareType ?? null,
    daycareType: monthly?.rule.daycareType ?? null,
    monthlySnapId: isDay ? snap.monthlySnapId : null,
    monthlyGoSchoolTime: usual?.goSchoolTime ?? null,
    monthlyLeaveSchoolTime: usual?.leaveSchoolTime ?? null,
    monthlyHoliday: null,
    dayRecordSnack: item.detail.snack ? 1 : 0,
    monthlyRecordSnack: monthly?.choices.snack ?? 0,
    ...times,
    snack: snap.choices.snack,
    remark: snap.choices.remark,
  };
}

/** Who has applied for an item on a day: a monthly application counts where the day has none of its own. */
export function rowsOf(data: NurseryData, record: DayRecord) {
  const own = data.applySnaps.filter(({ recordId }) => recordId === record.id);
  const changed = own.map(({ monthlySnapId }) => monthlySnapId);
  const monthly = data.applyMonthlySnaps.filter(
    (snap) =>
      snap.groupId === record.groupId &&
      !changed.includes(snap.id) &&
      isWithin(snap, record.usedDay),
  );
  return [...own, ...monthly].map((snap) => createRow(data, record, snap));
}

export function toRecord(data: NurseryData, record: DayRecord): ApplyDayRecord {
  const { code, name, shortName, category, allowKidCount, kidCount } = itemOf(record.groupId);
  const rows = rowsOf(data, record);
  return {
    ...omit(record, 'institutionId'),
    applyCategoryColorType: categories[category].color,
    formattedCodeNameAlias: `${String(code).padStart(3, '0')} ${shortName || name}`,
    allowKidCount,
    kidCount,
    applyStatistics: {
      applyCount: rows.filter((row) => row.snapStatus !== snapStatus.cancelled).length,
      approveCount: rows.filter((row) => row.snapStatus === snapStatus.approved).length,
      publicCount: rows.filter(({ publicDate }) => publicDate).length,
    },
  };
}

function toApplicant(data: NurseryData, snap: DaySnap | MonthlySnap) {
  const kid = findKid(data, snap.kidId);
  return {
    ...pick(snap, 'createdAt', 'publicDate'),
    kidName: kid.name,
    kidFutiGana: kid.furiGana,
    kidClassCode: kid.numberInClass,
    className: placeOf(data, kid).kidClass?.name ?? '',
    allergyRecords: kid.memo.includes('アレルギー') ? ['卵'] : [],
    pastMedicalRecords: kid.id % 6 === 0 ? ['水ぼうそう', 'ぜんそく'] : [],
  };
}

export const toDayDetail = (
  data: NurseryData,
  snap: DaySnap,
  { groupId, usedDay }: DayRecord,
): ApplySnapDetail => ({
  ...toApplicant(data, snap),
  ...snap.choices,
  group: toGroup(data, groupId),
  record: { usedDay },
});

export const toMonthlyDetail = (data: NurseryData, snap: MonthlySnap): ApplyMonthlySnapDetail => ({
  ...toApplicant(data, snap),
  ...omit(snap.choices, 'goSchoolDate', 'leaveSchoolDate', 'holiday'),
  group: toGroup(data, snap.groupId),
  record: snap.period,
  ruleDetail: snap.rule,
});
