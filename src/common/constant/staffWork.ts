import { enumeration, type EnumValue } from '../enumeration';
import { textOrEmptyOf } from './described';

export const TeacherApplyType = enumeration(
  { Leave: 0, Punch: 1, Overtime: 2 },
  { getDescription: textOrEmptyOf({ 0: '休暇申請', 1: '打刻修正申請', 2: '休日出勤申請' }) },
);
export type TeacherApplyType = EnumValue<typeof TeacherApplyType>;

export const TeacherLeaveType = enumeration({
  Paid: 1,
  Compensatory: 2,
  Special: 3,
  ChildCare: 4,
  ParentCare: 5,
  Summer: 6,
  Absence: 7,
  Delay: 8,
  LeaveEarly: 9,
  Custom: 99,
});
export type TeacherLeaveType = EnumValue<typeof TeacherLeaveType>;

export const TeacherLeavePeriod = enumeration(
  { Morning: 1, Afternoon: 2, AllDay: 3, TimeUnit: 4 },
  { getDescription: textOrEmptyOf({ 1: '午前', 2: '午後', 3: '終日', 4: '時間単位' }) },
);
export type TeacherLeavePeriod = EnumValue<typeof TeacherLeavePeriod>;

export const TeacherApplyAdmitStatus = enumeration(
  { Pending: 0, Approved: 1, Rejected: 2 },
  { getDescription: textOrEmptyOf({ 0: '承認待ち', 1: '承認済', 2: '差戻' }) },
);
export type TeacherApplyAdmitStatus = EnumValue<typeof TeacherApplyAdmitStatus>;

/** Whether staff can file applications of a kind. */
export const TeacherApplyPatternStatus = enumeration(
  { NotPublic: 1, IsPublic: 2 },
  { getDescription: textOrEmptyOf({ 1: '非公開', 2: '公開中' }) },
);
export type TeacherApplyPatternStatus = EnumValue<typeof TeacherApplyPatternStatus>;

export const TeacherPunchMethod = enumeration(
  { Remote: 1, Face: 2, Qrcode: 3, Proxy: 4, Apply: 5 },
  {
    getDescription: textOrEmptyOf({
      1: 'リモート',
      2: '顔認証',
      3: 'QRコード',
      4: '代理打刻',
      5: '打刻申請',
    }),
  },
);
export type TeacherPunchMethod = EnumValue<typeof TeacherPunchMethod>;

/** Whether staff also punch their breaks. */
export const TeacherPunchMode = enumeration({ NoRest: 1, WithRest: 2 });
export type TeacherPunchMode = EnumValue<typeof TeacherPunchMode>;

export const TeacherPunchActionTypeEnum = enumeration({
  punchStart: 1,
  punchEnd: 2,
  punchRestStart: 3,
  punchRestEnd: 4,
});
export type TeacherPunchActionTypeEnum = EnumValue<typeof TeacherPunchActionTypeEnum>;
