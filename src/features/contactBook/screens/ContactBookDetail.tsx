import { Page } from '@/components/Page';
import { i18nKeys } from '@/i18n';

export const ContactBookDetail = () => <Page title={i18nKeys.QK_CONTACT_BOOK} />;
