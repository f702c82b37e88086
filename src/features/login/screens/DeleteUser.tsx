import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClientType } from '@/common/constant';
import { useConfirm } from '@/components/alerts';
import { MainButton } from '@/components/Button';
import { Page } from '@/components/Page';
import { colors } from '@/components/tokens';
import { isIos } from '@/core/appInfo';
import { pushRegistration } from '@/core/deviceReports';
import { useRouteParams } from '@/core/navigation';
import { logout } from '@/core/session';
import { store } from '@/core/store';
import { PasswordConfirm, useUserEmail } from '@/features/account';
import { i18nKeys } from '@/i18n';
import { Paragraph } from '../components/Paragraph';
import { useDeleteUser } from '../mutations';
import { useGoLogin } from '../useGoLogin';

function describeAccount() {
  const { institution, user } = store.getState().auth;
  return {
    institutionId: institution?.id,
    email: user?.email ?? '',
    ClientType: ClientType.ZT,
    deviceType: isIos ? 1 : 0,
    information: pushRegistration.information,
    extra: '',
  };
}

export function DeleteUser() {
  const { forceLogin } = useRouteParams<'unAuthDeleteUser'>();
  const email = useUserEmail();
  const [isAsking, setIsAsking] = useState(false);
  const [password, setPassword] = useState('');
  const confirm = useConfirm(i18nKeys.DELETE_USER, i18nKeys.DELETE_USER_CONFIRM_INFO);
  const goLogin = useGoLogin();
  const { mutate, isLoading } = useDeleteUser({ onSuccess: forceLogin ? goLogin : () => logout() });

  function closePassword() {
    setPassword('');
    setIsAsking(false);
  }
  function askAgain() {
    closePassword();
    confirm(() => mutate(describeAccount()));
  }

  return (
    <Page
      column="form"
      contentStyle={styles.content}
      disabledGoBack={isLoading}
      title={i18nKeys.DELETE_USER}
    >
      <View>
        <Paragraph>{i18nKeys.DELETE_USER_INFORMATION_CONTENT1}</Paragraph>
        <Paragraph>{i18nKeys.DELETE_USER_INFORMATION_CONTENT2}</Paragraph>
        <Paragraph>{i18nKeys.DELETE_USER_INFORMATION_CONTENT3}</Paragraph>
      </View>
      <MainButton
        loading={isLoading}
        onPress={() => setIsAsking(true)}
        theme={{ backgroundColor: colors.ui.primaryRed }}
        title={i18nKeys.DELETE_USER}
      />
      <PasswordConfirm
        cancelCallback={closePassword}
        email={email}
        password={password}
        passwordValidCallback={askAgain}
        setPassword={setPassword}
        title={i18nKeys.DELETE_USER}
        visible={isAsking}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ content: { padding: 25 } });
