import { enumeration, type EnumValue } from '../enumeration';
import { textOf, textOrEmptyOf } from './described';

/** The age of a kid in a work year, oldest first. */
export const DaycareStageKey = enumeration({
  Five: 50,
  Four: 40,
  Three: 30,
  /** Turned three in the class of the two-year-olds. */
  ArriveThree: 25,
  Two: 20,
  One: 10,
  Zero: 0,
  /** Born within the work year. */
  LessZero: -1,
});
export type DaycareStageKey = EnumValue<typeof DaycareStageKey>;

export const SwimmingPoolOpenOption = enumeration({ Close: 0, OpenInRange: 1, OpenForever: 2 });
export type SwimmingPoolOpenOption = EnumValue<typeof SwimmingPoolOpenOption>;

export const BloodType = enumeration(
  { A: 0, B: 1, AB: 2, O: 3, None: 4 },
  { getDescription: textOrEmptyOf({ 0: 'A', 1: 'B', 2: 'AB', 3: 'O', 4: '未設定' }) },
);

export const RecruitType = enumeration(
  { Recruit: 1, Transfer: 2 },
  { getDescription: textOf({ 1: '募集対象', 2: '他園入園' }) },
);

/** The state of a request to change a kid's recorded details. */
export const RequestUpdateStatus = enumeration(
  { Submitted: 1, Confirm: 2, Cancel: 3, Reject: 4, NoSubmit: 5 },
  {
    getDescription: textOf({ 1: '未確認', 2: '確認済', 3: '取消し', 4: '差戻し', 5: '未提出' }),
    getColor: textOf({ 1: '#F3C254', 2: '#7DCF90', 3: '#C6C6C6', 4: '#C6C6C6', 5: '#C6C6C6' }),
  },
);

export const RequestUpdateAction = enumeration(
  { Add: 1, Modify: 2, Delete: 3 },
  { getDescription: textOf({ 1: '新規', 2: '編集', 3: '削除' }) },
);

export const RequestUpdateInfoType = enumeration(
  {
    KidBasic: 1,
    Enrollment: 2,
    Contact: 3,
    Address: 4,
    KidRemark: 5,
    Allergy: 10,
    PhysicalFeature: 11,
    PastMedical: 12,
    Vaccine: 13,
    RegularHospital: 14,
  },
  {
    getDescription: textOf({
      1: '基本情報',
      2: '在籍情報',
      3: '保護者情報',
      4: '住所情報',
      5: 'その他',
      10: 'アレルギー',
      11: '身体特徴',
      12: '既往歴',
      13: '予防接種',
      14: 'かかりつけの病院',
    }),
  },
);
