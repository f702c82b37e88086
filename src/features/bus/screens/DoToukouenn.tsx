import { Page } from '@/components/Page';
import { i18nKeys } from '@/i18n';

export const DoToukouenn = () => <Page title={i18nKeys.BUS_TOUKOUENN} />;
