import { TeacherApplyType } from '@/common/constant';
import { useNavigation } from '@/core/navigation';
import type { TeacherApplyDetail, TeacherApplySettingEx } from '@/core/records/staffApplications';

const forms = {
  [TeacherApplyType.Leave]: 'teacherLeaveApplyUpsert',
  [TeacherApplyType.Punch]: 'teacherPunchApplyUpsert',
  [TeacherApplyType.Overtime]: 'teacherOvertimeApplyUpsert',
} as const;

/** Opens the form of an application, beside any that is being filled already. */
export function useEditApplication() {
  const navigation = useNavigation();
  return (detail: TeacherApplyDetail, setting: TeacherApplySettingEx) =>
    navigation.push(forms[detail.type], { setting, detail });
}
