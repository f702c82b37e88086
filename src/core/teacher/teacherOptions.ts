import { noCacheQueryKeys, useQuery } from '@/core/query';
import { getTeacherOptionAsync } from './api';
import { useInstitutionBaseInfo } from './settings';

/** The settings that the server keeps for each teacher. */
export const TeacherOption = {
  PUNCH_DISPLAY_SETTING: 'punchRecord.display.setting',
  CONTACT_BOOK_DISPLAY_SETTING: 'contactBook.display.setting',
} as const;

/** The columns of the kids' punch records. */
export const defaultPunchDisplaySetting = {
  showCode: true,
  showFuriGana: true,
  showManageNo: true,
  showGrade: true,
  showClubNames: true,
  showBirthday: true,
  showNinteikubun: true,
  showJititaikubun: true,
  showApplyInfo: true,
  showChildCareDuration: true,
  showParent: true,
  hideNotInSchoolThisMonthKid: true,
  onlyApplyKid: false,
  timePeriodFormat: '標準',
};
export type PunchDisplaySetting = typeof defaultPunchDisplaySetting;

/** The columns of the contact-book lists. */
export const defaultContactBookDisplaySetting = {
  showClass: true,
  showFuriGana: true,
  showStatus: true,
  showSubmissionTime: true,
  onlyShowInSchoolThisMonthKid: false,
};
export type ContactBookDisplaySetting = typeof defaultContactBookDisplaySetting;

/** An option of the signed-in teacher, or the default when none is stored. */
export function useTeacherOptionQuery<Option extends object>(
  optionKey: (typeof TeacherOption)[keyof typeof TeacherOption],
  defaultOption: Option,
) {
  const teacherId = useInstitutionBaseInfo()?.teacherId ?? 0;
  return useQuery(
    noCacheQueryKeys.teacher.option.toKeyWithArgs(teacherId, optionKey),
    async () => {
      const option = await getTeacherOptionAsync<Option>(teacherId, optionKey);
      return option && Object.keys(option).length > 0 ? option : defaultOption;
    },
    { enabled: teacherId !== 0 },
  );
}
