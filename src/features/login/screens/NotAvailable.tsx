import { Page } from '@/components/Page';
import { i18nKeys } from '@/i18n';
import { Paragraph } from '../components/Paragraph';

export const NotAvailable = () => (
  <Page column="form" title={i18nKeys.LOGIN_ACCOUNT_NOT_AVAILABLE_TITLE}>
    <Paragraph>{i18nKeys.LOGIN_ACCOUNT_NOT_AVAILABLE}</Paragraph>
  </Page>
);
