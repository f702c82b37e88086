/*
 * Sets up the application forms that each nursery offers. The three kinds of form are written
 * once, with their titles and required fields, and createStaffApplySettings spreads them into one
 * list with the nursery, the status and an id.
 */
import type { TeacherApplySetting } from '@/core/records/staffApplications/types';
import type { Start } from '../../data/shared.ts';

/**
 * These numbers are also places in the list of part names that onePart reads, so they have to
 * change together.
 */
export const applyType = { leave: 0, punch: 1, overtime: 2 } as const;
const closed = 1;
const open = 2;

const leaveSetting = {
  leaveDateTitle: '休暇日',
  leaveDateSubTitle: '',
  leaveDateRequired: true,
  delayOrEarlyTimeTitle: '出勤・退勤時刻',
  delayOrEarlyTimeSubTitle: '遅刻は出勤する時刻、早退は退勤する時刻',
  delayOrEarlyTimeRequired: true,
  overtimeDateTitle: '振替出勤日',
  overtimeDateSubTitle: '代休の元になる休日出勤の日',
  overtimeDateRequired: true,
  reasonTitle: '理由',
  reasonSubTitle: '私用の場合は「私用のため」',
  reasonRequired: false,
};
const punchSetting = {
  punchDateTitle: '対象日',
  punchDateSubTitle: '',
  punchDateRequired: true,
  punchTimeTitle: '正しい時刻',
  punchTimeRequired: true,
  reasonTitle: '修正の理由',
  reasonSubTitle: '',
  reasonRequired: true,
};
const overtimeSetting = {
  overtimeDateTitle: '休日出勤日',
  overtimeDateSubTitle: '',
  overtimeDateRequired: true,
  leaveDateTitle: '振替休日（予定）',
  leaveDateSubTitle: '決まっている場合',
  leaveDateRequired: false,
  reasonTitle: '業務の内容',
  reasonSubTitle: '',
  reasonRequired: true,
};

const leave = {
  type: applyType.leave,
  name: '休暇申請',
  description: '休暇の申請は3日前までにお願いします。急な場合は主任に電話してください。',
  leaveSetting,
};
const punch = { type: applyType.punch, name: '打刻修正申請', description: '', punchSetting };
const overtime = {
  type: applyType.overtime,
  name: '休日出勤申請',
  description: '行事の準備などで休日に出勤する場合に申請してください。',
  overtimeSetting,
};

interface StaffApplySetting extends TeacherApplySetting {
  institutionId: number;
}

/** The first nursery offers everything, the second has replaced a form, the third has none in use. */
export function createStaffApplySettings({ institutions }: Start): StaffApplySetting[] {
  // With fewer than three nurseries the rest are undefined, and their offers end up with
  // institutionId 0 below.
  const [first, second, third] = institutions.map(({ id }) => id);
  // The order gives the ids: 401, 402 and 403 are leave, punch and overtime of the first nursery,
  // and the tests apply with these. New offers belong at the end. A name written after the spread
  // replaces that of the form.
  const offers = [
    { institutionId: first, status: open, ...leave },
    { institutionId: first, status: open, ...punch },
    { institutionId: first, status: open, ...overtime },
    { institutionId: second, status: closed, ...leave, name: '休暇届（旧）' },
    { institutionId: second, status: open, ...leave },
    { institutionId: second, status: closed, ...punch },
    { institutionId: third, status: closed, ...leave },
  ] as const;
  // institutionId comes after the spread, as it would otherwise be overwritten by an undefined
  // one.
  return offers.map((offer, index) => ({
    ...offer,
    id: 401 + index,
    institutionId: offer.institutionId ?? 0,
  }));
}
