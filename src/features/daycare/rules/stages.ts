import { DaycareStageKey } from '@/common/constant';
import { getLocalDay, getStageInfo, getYearOfStageByBase } from '@/common/dates';
import type { KidRecord } from '@/core/records/kids';
import { i18nKeys } from '@/i18n';
import type { KidStage } from '../types';

/** The names of the stages, in the order of every list. */
const DEFAULT_DAYCARE_STAGE_MAP: ReadonlyMap<DaycareStageKey, string> = new Map([
  [DaycareStageKey.Five, i18nKeys.DAYCARE_STAGE_50],
  [DaycareStageKey.Four, i18nKeys.DAYCARE_STAGE_40],
  [DaycareStageKey.Three, i18nKeys.DAYCARE_STAGE_30],
  [DaycareStageKey.ArriveThree, i18nKeys.DAYCARE_STAGE_25],
  [DaycareStageKey.Two, i18nKeys.DAYCARE_STAGE_20],
  [DaycareStageKey.One, i18nKeys.DAYCARE_STAGE_10],
  [DaycareStageKey.Zero, i18nKeys.DAYCARE_STAGE_0],
  [DaycareStageKey.LessZero, i18nKeys.DAYCARE_STAGE_SMALL_0],
]);

/** A text key; empty for a stage that does not exist. */
export const getStageName = (stage?: DaycareStageKey) =>
  (stage !== undefined && DEFAULT_DAYCARE_STAGE_MAP.get(stage)) || '';

/** The stage of a kid in a work year, or nothing when the kid is too old or too young. */
export const calculateStageKeyInGivenYear = (
  workYear: number,
  birthday: string,
  oneDayTo3yearsOld: string,
  today: Date = new Date(),
) =>
  getStageInfo(workYear, getLocalDay(birthday), getLocalDay(oneDayTo3yearsOld), getLocalDay(today))
    ?.stage as DaycareStageKey | undefined;

interface StageYearInfo {
  year: number;
  yearDisplay: string;
}

/** When a kid who is at one stage in a year is at another; nothing after the last year. */
function calculateStageYearInfo(
  baseStage: DaycareStageKey,
  baseYear: number,
  targetStage: DaycareStageKey,
  maxYear: number,
  suffix = '年度',
): StageYearInfo | undefined {
  const isBase = targetStage === baseStage;
  const year = isBase ? baseYear : getYearOfStageByBase(baseStage, baseYear, targetStage);
  return isBase || year <= maxYear ? { year, yearDisplay: `${year}${suffix}` } : undefined;
}

interface StageListSource {
  workYear: number;
  birthday: string;
  /** The day before the third birthday. */
  oneDayTo3yearsOld: string;
  maxYear: number;
  /** The stages in use. */
  stageKeys: readonly DaycareStageKey[];
  /** Of the kid's records. */
  kidExitsStageList?: readonly { stage: DaycareStageKey; year: number }[];
  today?: Date;
}

/** The stages of a kid that the institution uses, from the latest year to the earliest. */
export function buildKidStageListWithoutModel({
  workYear,
  birthday,
  oneDayTo3yearsOld,
  maxYear,
  stageKeys,
  kidExitsStageList = [],
  today,
}: StageListSource): KidStage[] {
  const base = calculateStageKeyInGivenYear(workYear, birthday, oneDayTo3yearsOld, today);
  if (base === undefined) return [];
  return [...DEFAULT_DAYCARE_STAGE_MAP].flatMap(([stageKey, stageName]) => {
    if (!stageKeys.includes(stageKey)) return [];
    const stageYear =
      calculateStageYearInfo(base, workYear, stageKey, maxYear)?.year ??
      kidExitsStageList.find(({ stage }) => stage === stageKey)?.year;
    return stageYear === undefined ? [] : [{ stageKey, stageName, stageYear }];
  });
}

interface StageChoice {
  /** Chosen, or what the screen was opened with. */
  stageKey?: DaycareStageKey;
  stageList: readonly KidStage[];
  workYear?: number;
  kid?: Pick<KidRecord, 'birthday' | 'oneDayTo3yearsOld'>;
  today?: Date;
}

/** The stage of a kid that is shown: without a choice, that of the work year. */
export function selectStage({ stageKey, stageList, workYear, kid, today }: StageChoice) {
  const find = (key?: DaycareStageKey) => stageList.find((entry) => entry.stageKey === key);
  if (stageKey !== undefined) return find(stageKey);
  const present = stageList.find(({ stageYear }) => stageYear === workYear);
  const isTwice = find(DaycareStageKey.ArriveThree) && find(DaycareStageKey.Two);
  if (!present || !isTwice || !workYear || !kid?.birthday || !kid.oneDayTo3yearsOld) return present;
  // Both stages of the children who turn three belong to one year.
  const { birthday, oneDayTo3yearsOld } = kid;
  return find(calculateStageKeyInGivenYear(workYear, birthday, oneDayTo3yearsOld, today));
}
