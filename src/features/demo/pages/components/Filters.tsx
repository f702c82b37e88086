import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Filter, FilterItem } from '@/components/Filter';
import { Input } from '@/components/Input';
import { ScreenHeader } from '@/components/ScreenHeader';
import { Text } from '@/components/Text';
import { DemoPage } from '../../components/DemoPage';

const noFilter = { name: '', memo: '' };

export function Filters() {
  const [applied, setApplied] = useState(noFilter);
  const [pending, setPending] = useState(noFilter);
  return (
    <DemoPage title="过滤器 overlay" isWide bodyStyle={styles.body}>
      <Text style={styles.text}>过滤条件：</Text>
      <Text style={styles.text}>{`name: ${applied.name}`}</Text>
      <Text style={styles.text}>{`memo: ${applied.memo}`}</Text>
      <ScreenHeader
        rightComponent={
          <Filter
            title="过滤条件"
            isActive={!!applied.name || !!applied.memo}
            onClose={() => setApplied(pending)}
            onReset={() => setPending(noFilter)}
          >
            <FilterItem label="name">
              <Input
                accessibilityLabel="name"
                value={pending.name}
                onChangeText={(name) => setPending((last) => ({ ...last, name }))}
              />
            </FilterItem>
            <FilterItem label="memo">
              <Input
                accessibilityLabel="memo"
                value={pending.memo}
                onChangeText={(memo) => setPending((last) => ({ ...last, memo }))}
              />
            </FilterItem>
          </Filter>
        }
      />
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 0 },
  text: { paddingHorizontal: 15 },
});
