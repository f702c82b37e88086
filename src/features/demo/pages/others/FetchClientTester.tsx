import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAlert } from '@/components/alerts';
import { Button } from '@/components/Button';
import { Input } from '@/components/Input';
import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { buildUri, FetchClient } from '@/core/http';
import { i18nKeys } from '@/i18n';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';
import { showError, showReply } from '../../testers/exchanges';

const SLOW_REPLY = buildUri('teachingV2', 'demo', 'timeout?httpcode=200&timeout=5000');

export function FetchClientTester() {
  const alert = useAlert();
  const [url, setUrl] = useState(SLOW_REPLY);
  const [result, setResult] = useState('');
  const [ignoreRetry, setIgnoreRetry] = useState(false);
  const [elapsed, setElapsed] = useState(0);
  const [isIdle, setIsIdle] = useState(true);

  useEffect(() => {
    if (isIdle) return undefined;
    const timer = setTimeout(() => setElapsed(elapsed + 1), 1000);
    return () => clearTimeout(timer);
  }, [isIdle, elapsed]);

  async function send() {
    setIsIdle(false);
    setElapsed(1);
    setResult(`GET ${url}`);
    try {
      // As a text: a header that is false would not be sent.
      const headers = { ignoreRetry: String(ignoreRetry) };
      setResult(showReply(await FetchClient.get<unknown>(url, { headers })));
    } catch (error) {
      const buttons = [{ text: i18nKeys.QK_OK }];
      alert({ title: 'FetchClient', message: showError(error), buttons });
    }
    setIsIdle(true);
  }

  return (
    <DemoPage title="FetchClient">
      <DemoSection>
        <View style={styles.row}>
          <Text>ignoreRetry:</Text>
          <Switch
            accessibilityLabel="ignoreRetry"
            onValueChange={() => setIgnoreRetry((was) => !was)}
            value={ignoreRetry}
          />
          <Text style={styles.elapsed}>{`Elapsed: ${elapsed}`}</Text>
        </View>
        <Input
          accessibilityLabel="URL"
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="url"
          onChangeText={setUrl}
          textContentType="URL"
          value={url}
        />
        <Button icon="zt-confirm" iconRight onPress={() => void send()} title="Fetch" />
      </DemoSection>
      {result !== '' && (
        <DemoSection>
          <Text selectable style={styles.result}>
            {result}
          </Text>
        </DemoSection>
      )}
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  elapsed: { marginLeft: 'auto', fontVariant: ['tabular-nums'] },
  result: { fontSize: font.size.s },
});
