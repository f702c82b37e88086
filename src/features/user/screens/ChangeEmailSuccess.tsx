import { StyleSheet } from 'react-native';
import { MainButton } from '@/components/Button';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';

/** Says where the letter went that confirms the new address. */
export function ChangeEmailSuccess() {
  const { newEmail } = useRouteParams<'changeEmailSuccess'>();
  const navigation = useNavigation();
  return (
    <Page column="form" leftComponent={null} title={i18nKeys.QK_OPERATION_SUCCESS}>
      <Text style={styles.message}>
        {newEmail
          ? `新しいメールアドレス（${newEmail}）にメールアドレス変更のための認証メールが送信されるので、指示に従って認証を行ってください。`
          : i18nKeys.USER_RESET_EMAIL_SENDED}
      </Text>
      <MainButton
        onPress={() => navigation.navigate('rootTabs', { screen: 'home' })}
        title={i18nKeys.QK_OK}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  message: { fontSize: font.size.l, lineHeight: font.size.l * 1.6 },
});
