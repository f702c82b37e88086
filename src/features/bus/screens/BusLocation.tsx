import { Page } from '@/components/Page';
import { i18nKeys } from '@/i18n';

export const BusLocation = () => <Page title={i18nKeys.QK_BUS} />;
