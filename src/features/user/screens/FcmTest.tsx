import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Page } from '@/components/Page';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { useNotificationReceived } from '@/core/push';
import { i18nKeys } from '@/i18n';
import { MenuGroup } from '../components/MenuGroup';
import { createPushTest } from '../pushTest/createPushTest';
import { exactly } from '../pushTest/log';
import { Result } from '../pushTest/Result';
import type { OnProgress, PushTestResult } from '../pushTest/types';

/** Gives the start of a run. A test message that arrives after its end is still good news. */
function usePushTest(onProgress: OnProgress) {
  const lastRun = useRef<ReturnType<typeof createPushTest>>(undefined);
  useEffect(() => () => lastRun.current?.stop(), []);

  useNotificationReceived(({ category }) => {
    if (category !== 'test') return;
    lastRun.current?.close(exactly({ 操作に成功しました: 'onNotificationReceived' }));
    onProgress('resolve', { rest: 0, res: 'RECEIVED' });
  });

  return async () => {
    lastRun.current = createPushTest(onProgress);
    await lastRun.current.start();
  };
}

/** Without the pause, a second press of the button would start a run under the result. */
const PAUSE = 300;

/** Lets a teacher find out whether push messages reach this device. */
export function FcmTest() {
  const [isRunning, setIsRunning] = useState(false);
  const [rest, setRest] = useState<number>();
  const [result, setResult] = useState<PushTestResult>();
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  const startRun = usePushTest((kind, progress) => {
    if (kind === 'pending') {
      setRest(progress.rest);
      return;
    }
    setRest(undefined);
    setResult(progress.res);
    pause.current = setTimeout(() => setIsRunning(false), PAUSE);
  });

  function start() {
    clearTimeout(pause.current);
    setIsRunning(true);
    void startRun();
  }

  return (
    <Page
      contentStyle={styles.content}
      disabledGoBack={isRunning}
      title={i18nKeys.USER_NOTIFICATION_PERMISSION}
    >
      <MenuGroup>
        <View style={styles.card}>
          <Text role="status" style={styles.tip}>
            {rest === undefined ? i18nKeys.PUSH_TEST_TIP : i18nKeys.PUSH_LOADING}
          </Text>
          <Button
            containerStyle={styles.button}
            disabled={isRunning}
            onPress={start}
            title={rest === undefined ? i18nKeys.PUSH_TEST : String(rest)}
            titleStyle={rest === undefined ? styles.title : styles.rest}
          />
        </View>
      </MenuGroup>
      <Result
        close={() => setResult(undefined)}
        result={result}
        setResult={setResult}
        test={start}
      />
    </Page>
  );
}

const SIZE = 140;

const styles = StyleSheet.create({
  content: { padding: 14 },
  card: { alignItems: 'center', gap: 32, paddingVertical: 32 },
  tip: { lineHeight: font.size.m * 1.7, textAlign: 'center' },
  button: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  title: { fontSize: font.size.xl },
  rest: { fontSize: 48 },
});
