import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Icon } from '@/components/Icon';
import { Overlay } from '@/components/Overlay';
import { Link, Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { push } from '@/platform/push';
import { explain } from './explain';
import { describeError, startLog } from './log';
import type { PushTestResult } from './types';

/** Renews the device's push token, which the service then has to learn by another run. */
function useRepair(setResult: (result: PushTestResult) => void) {
  const [isRepairing, setIsRepairing] = useState(false);

  async function repair(): Promise<boolean> {
    const endLog = startLog('プッシュ通知テスト修復', { operation: 'Fix Started' });
    setIsRepairing(true);
    try {
      await push.deleteToken();
      const getInstanceId = await push.getToken();
      void endLog({ unregister: true, getInstanceId });
      setResult('TRY_FIX_SUCCESS');
      return true;
    } catch (error) {
      void endLog({ err: describeError(error) });
      setResult('TRY_FIX_ERROR');
      return false;
    } finally {
      setIsRepairing(false);
    }
  }
  return { isRepairing, repair };
}

interface ResultProps {
  /** Nothing shows without one. */
  result?: PushTestResult;
  close: () => void;
  /** Starts a new run. */
  test: () => void;
  setResult: (result: PushTestResult) => void;
}

/** What came out of a run, and what the teacher can do about it. */
export function Result({ result, close, test, setResult }: ResultProps) {
  const { isRepairing, repair } = useRepair(setResult);
  const [isRunDue, setIsRunDue] = useState(false);
  if (!result) return null;

  const { isGood, title, message, article, isRepairable } = explain(result);
  function confirm() {
    close();
    if (isRunDue) test();
    setIsRunDue(false);
  }
  return (
    <Overlay isVisible overlayStyle={styles.card}>
      <Icon
        name={isGood ? 'zt-confirm' : 'delete'}
        size={60}
        color={isGood ? colors.icon.success : colors.icon.error}
      />
      <Text accessibilityRole="header" variant="title" style={styles.title}>
        {title}
      </Text>
      {message && <Text style={styles.message}>{message}</Text>}
      {article && (
        <Link href={article} style={styles.link}>
          {article}
        </Link>
      )}
      <View style={styles.buttons}>
        {isRepairable && (
          <Button
            containerStyle={styles.button}
            hideTitleWhenLoading
            loading={isRepairing}
            onPress={() => void repair().then(setIsRunDue)}
            title={i18nKeys.PUSH_TEST_FIX}
            type="outline"
          />
        )}
        <Button
          containerStyle={styles.button}
          disabled={isRepairing}
          onPress={confirm}
          title={i18nKeys.QK_OK}
        />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 16, width: 340, maxWidth: '92%', padding: 16 },
  title: { textAlign: 'center' },
  message: { alignSelf: 'stretch', lineHeight: font.size.m * 1.6 },
  link: { alignSelf: 'stretch', lineHeight: font.size.m * 1.6 },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12 },
  button: { flex: 1, minHeight: 44 },
});
