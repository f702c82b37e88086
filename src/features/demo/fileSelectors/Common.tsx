import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/Button';
import { column } from '@/components/tokens';
import { FileSelector, type FileSelectorHandle } from '@/features/files';
import { DemoSection } from '../components/DemoSection';
import { type Entry, LogEntry } from './LogEntry';
import { NumberCheck } from './NumberCheck';

export function Common() {
  const selector = useRef<FileSelectorHandle>(null);
  const [multiple, setMultiple] = useState(true);
  const [quality, setQuality] = useState(1);
  const [log, setLog] = useState<Entry[]>([]);
  const add = (entry: Entry) => setLog((entries) => [...entries, entry]);
  return (
    <ScrollView contentContainerStyle={[column.page, styles.page]}>
      <DemoSection caption="设置参数">
        <NumberCheck
          name="allowMultiSelection"
          values={[true, false]}
          value={multiple}
          onChange={setMultiple}
        />
        <NumberCheck name="quality" values={[0.1, 0.5, 1]} value={quality} onChange={setQuality} />
        <Button title="点击去选择文件" onPress={() => selector.current?.open()} />
      </DemoSection>
      <DemoSection caption="回调信息">
        {log.map((entry, index) => (
          <LogEntry key={index} entry={entry} />
        ))}
      </DemoSection>
      <FileSelector
        ref={selector}
        multiple={multiple}
        quality={quality}
        photoCallback={(file) => add({ calledBy: 'photoCallback', file })}
        fileCallback={(file) => add({ calledBy: 'fileCallback', file })}
        errorCallback={(err) => add({ calledBy: 'errorCallback', err })}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: 15, gap: 15 } });
