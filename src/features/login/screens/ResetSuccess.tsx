import { useUnAuthNavigation } from '@/core/navigation';
import { Page } from '@/features/account';
import { i18nKeys } from '@/i18n';
import { MainButton } from '../components/MainButton';
import { Paragraph } from '../components/Paragraph';

export function ResetSuccess() {
  const navigation = useUnAuthNavigation();
  return (
    <Page leftComponent={null} title={i18nKeys.QK_OPERATION_SUCCESS}>
      <Paragraph>{i18nKeys.FORGOT_PSW_EMAIL_SENDED}</Paragraph>
      <MainButton title={i18nKeys.LOGIN_SIGN_IN} onPress={() => navigation.navigate('login')} />
    </Page>
  );
}
