import { MainButton } from '@/components/Button';
import { Page } from '@/components/Page';
import { useUnAuthNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { Paragraph } from '../components/Paragraph';

export function ResetSuccess() {
  const navigation = useUnAuthNavigation();
  return (
    <Page column="form" leftComponent={null} title={i18nKeys.QK_OPERATION_SUCCESS}>
      <Paragraph>{i18nKeys.FORGOT_PSW_EMAIL_SENDED}</Paragraph>
      <MainButton title={i18nKeys.LOGIN_SIGN_IN} onPress={() => navigation.navigate('login')} />
    </Page>
  );
}
