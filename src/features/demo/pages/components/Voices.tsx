import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Input } from '@/components/Input';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { Voice } from '@/components/Voice';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

function VoiceField({ caption }: { caption: string }) {
  const [text, setText] = useState('');
  return (
    <DemoSection caption={caption} style={styles.row}>
      <View style={styles.field}>
        <Input
          accessibilityLabel={caption}
          containerStyle={styles.input}
          multiline
          onChangeText={setText}
          value={text}
        />
      </View>
      <Voice onPartialTextChange={setText} onTextChange={setText} text={text} />
    </DemoSection>
  );
}

export const Voices = () => (
  <DemoPage title="语音输入">
    <Text style={styles.title}>Voices</Text>
    <VoiceField caption="1号语音输入框" />
    <VoiceField caption="2号语音输入框" />
  </DemoPage>
);

const styles = StyleSheet.create({
  title: { fontSize: font.size.xl, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1 },
  input: { height: 80 },
});
