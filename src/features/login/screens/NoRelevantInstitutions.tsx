import { StyleSheet, View } from 'react-native';
import { MainButton } from '@/components/Button';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { useUnAuthNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { Paragraph } from '../components/Paragraph';
import { useBlockedGoBack } from '../useBlockedGoBack';
import { useGoLogin } from '../useGoLogin';

export function NoRelevantInstitutions() {
  const navigation = useUnAuthNavigation();
  const goLogin = useGoLogin();
  useBlockedGoBack();

  return (
    <Page column="form" leftComponent={null}>
      <View style={styles.note}>
        <Title>保護者の場合</Title>
        <Paragraph>
          ブラウザからクエンドラークを利用することはできません。保護者用アプリでクエンドラークをご利用ください。
        </Paragraph>
      </View>
      <View style={styles.note}>
        <Title>先生の場合</Title>
        <Paragraph>このアカウントは園の情報にアクセスすることができません。</Paragraph>
        <Paragraph>
          園のシステム管理者にあなたの情報が正しく登録されていることを確認してください。
        </Paragraph>
      </View>
      <MainButton onPress={goLogin} title={i18nKeys.SIGN_OUT} />
      <Text
        onPress={() => navigation.navigate('unAuthDeleteUser', { forceLogin: true })}
        style={styles.link}
      >
        {i18nKeys.DELETE_USER_NAVIGATION}
      </Text>
    </Page>
  );
}

const Title = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" variant="title">
    {children}
  </Text>
);

const styles = StyleSheet.create({
  note: { gap: 8 },
  link: {
    marginTop: 'auto',
    paddingVertical: 14,
    color: colors.text.delete,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
});
