import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { CurrentConfig } from '@/core/config';
import { openLink } from '@/core/openLink';
import { Paragraph } from './Paragraph';

const { AU_MAIL_HELP_URL, DOCOMO_MAIL_HELP_URL, MAIL_SENDER_DOMAIN, SOFTBANK_MAIL_HELP_URL } =
  CurrentConfig;

const carriers = [
  { name: 'docomo', url: DOCOMO_MAIL_HELP_URL },
  { name: 'au', url: AU_MAIL_HELP_URL },
  { name: 'SoftBank', url: SOFTBANK_MAIL_HELP_URL },
].filter(({ url }) => url !== '');

/** How the registration goes on by mail, and what to do when none arrives. */
export const SignUpNotes = () => (
  <View style={styles.frame}>
    <View style={styles.row}>
      <Icon name="zp-alert-circle-outline" size={font.size.xl} color={colors.icon.warn} />
      <Text accessibilityRole="header" variant="title">
        注意事項
      </Text>
    </View>
    <Paragraph>
      メールアドレス・任意のパスワードを設定し、「規約に同意」の上、＜登録＞ボタンを押します。
    </Paragraph>
    <Paragraph>入力したメールアドレスに「仮登録完了のお知らせ」メールが届きます。</Paragraph>
    <Paragraph>
      受信したメールにある本文のリンクを24時間以内にクリックして、本登録を完了させてください。
    </Paragraph>
    <Paragraph style={styles.error}>◆メールを受信できない場合◆</Paragraph>
    <Point>「迷惑メールフォルダー」などにメールが振り分けされていないことをご確認ください。</Point>
    {MAIL_SENDER_DOMAIN !== '' && (
      <Point>
        <>
          メールの受信拒否設定がされている可能性があります。各キャリア（docomo、au、SoftBankなど）の情報を確認して、ドメイン「
          <Text style={styles.error}>{`@${MAIL_SENDER_DOMAIN}`}</Text>
          」からのメールを受信できるように設定してください。
        </>
      </Point>
    )}
    {carriers.length > 0 && (
      <View style={styles.row}>
        {carriers.map(({ name, url }) => (
          <Button
            key={name}
            containerStyle={styles.carrier}
            onPress={() => openLink(url)}
            title={name}
            type="outline"
          />
        ))}
      </View>
    )}
  </View>
);

const Point = ({ children }: PropsWithChildren) => (
  <View style={styles.point}>
    <Paragraph aria-hidden>・</Paragraph>
    <Paragraph style={styles.pointText}>{children}</Paragraph>
  </View>
);

const styles = StyleSheet.create({
  frame: {
    gap: 10,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.line.primary,
    borderRadius: 10,
    backgroundColor: colors.background.primary,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  point: { flexDirection: 'row' },
  pointText: { flex: 1 },
  error: { color: colors.text.error },
  carrier: { flex: 1 },
});
