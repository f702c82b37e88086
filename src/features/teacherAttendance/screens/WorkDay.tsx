import { Page } from '@/components/Page';
import { i18nKeys } from '@/i18n';

export function WorkDay() {
  return <Page title={i18nKeys.TEACHER_ATTENDANCE_DETAIL} />;
}
