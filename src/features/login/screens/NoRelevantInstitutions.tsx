import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useUnAuthNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { useBlockedGoBack } from '../useBlockedGoBack';
import { useGoLogin } from '../useGoLogin';

const notes = [
  {
    title: '保護者の場合',
    texts: [
      'ブラウザからクエンドラークを利用することはできません。保護者用アプリでクエンドラークをご利用ください。',
    ],
  },
  {
    title: '先生の場合',
    texts: [
      'このアカウントは園の情報にアクセスすることができません。',
      '園のシステム管理者にあなたの情報が正しく登録されていることを確認してください。',
    ],
  },
];

export function NoRelevantInstitutions() {
  const navigation = useUnAuthNavigation();
  const goLogin = useGoLogin();
  useBlockedGoBack();

  return (
    <SafeAreaView>
      <ScreenHeader leftComponent={null} />
      <ScrollView contentContainerStyle={styles.content}>
        {notes.map(({ title, texts }) => (
          <View key={title} style={styles.note}>
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            {texts.map((text) => (
              <Text key={text} style={styles.text}>
                {text}
              </Text>
            ))}
          </View>
        ))}
        <Button
          fullWidth
          containerStyle={styles.button}
          onPress={goLogin}
          title={i18nKeys.SIGN_OUT}
        />
        <Text
          onPress={() => navigation.navigate('unAuthDeleteUser', { forceLogin: true })}
          style={styles.link}
        >
          {i18nKeys.DELETE_USER_NAVIGATION}
        </Text>
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignSelf: 'center', width: '100%', maxWidth: 480, gap: 24, padding: 24 },
  note: { gap: 8 },
  title: { fontSize: font.size.l, fontWeight: font.weight.bold },
  text: { lineHeight: font.size.m * 1.7 },
  button: { minHeight: 44 },
  link: {
    marginTop: 'auto',
    paddingVertical: 14,
    color: colors.text.delete,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
});
