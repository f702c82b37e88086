import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SearchBar } from '@/components/SearchBar';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

export function SearchBars() {
  const [value, setValue] = useState('');
  return (
    <DemoPage title="SearchBar">
      <DemoSection caption="默认样式">
        <SearchBar value={value} onValueChange={setValue} />
      </DemoSection>
      <DemoSection caption="自定义样式">
        <SearchBar
          containerStyle={styles.bar}
          inputStyle={styles.input}
          onValueChange={setValue}
          value={value}
        />
      </DemoSection>
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  bar: { borderWidth: 1, borderColor: 'blue' },
  input: { paddingHorizontal: 20 },
});
