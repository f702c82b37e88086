import { Page } from '@/components/Page';
import { i18nKeys } from '@/i18n';

export const TeacherShiftPreference = () => <Page title={i18nKeys.QK_TEACHER_PREFERENCE} />;
