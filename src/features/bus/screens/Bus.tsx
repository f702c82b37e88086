import { Page } from '@/components/Page';
import { i18nKeys } from '@/i18n';

export const Bus = () => <Page title={i18nKeys.QK_BUS} />;
