import { Page } from '@/components/Page';
import { i18nKeys } from '@/i18n';

export function TeacherAttendance() {
  return <Page title={i18nKeys.QK_TEACHER_ATTENDANCE} />;
}
