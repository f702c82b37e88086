import { Page } from '@/components/Page';
import { i18nKeys } from '@/i18n';

export const ContactBookBatchPublic = () => <Page title={i18nKeys.QK_CONTACT_BOOK} />;
