import { useRouteParams, useUnAuthNavigation } from '@/core/navigation';
import { Page } from '@/features/account';
import { i18nKeys } from '@/i18n';
import { MainButton } from '../components/MainButton';
import { Paragraph } from '../components/Paragraph';

export function BeforeActive() {
  const navigation = useUnAuthNavigation();
  const { email } = useRouteParams<'beforeActive'>();
  return (
    <Page leftComponent={null} title={i18nKeys.SIGN_UP_BEFORE_ACTIVE_TITLE}>
      <Paragraph suffix={i18nKeys.SIGN_UP_BEFORE_ACTIVE_CONTENT}>{email}</Paragraph>
      <MainButton
        title={i18nKeys.SIGN_UP_BEFORE_ACTIVE_BUTTON}
        onPress={() => navigation.navigate('active', { email })}
      />
    </Page>
  );
}
