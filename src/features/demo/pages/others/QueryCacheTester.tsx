import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { Input } from '@/components/Input';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';
import { useSamplePeople } from '../../queries';
import { PropInfo } from '../../testers/PropInfo';

export function QueryCacheTester() {
  const [localName, setLocalName] = useState('');
  const [minAge, setMinAge] = useState('');
  const [remoteName, setRemoteName] = useState('');
  const { state, refetch, invalidate } = useSamplePeople({ localName, minAge, remoteName });
  return (
    <DemoPage title="Query Cache">
      <View style={styles.buttons}>
        <Button onPress={() => void refetch()} title="refetch" />
        <Button onPress={() => void invalidate()} title="invalidateQueryData" />
      </View>
      <DemoSection caption="select 中用到的值改变时，只重新筛选，不会重新请求">
        <Input
          onChangeText={setLocalName}
          placeholder="filter by name（前端进行）"
          value={localName}
        />
      </DemoSection>
      <DemoSection caption="请求函数中用到的值改变时，不会自动重新请求">
        <Input
          keyboardType="number-pad"
          onChangeText={setMinAge}
          placeholder="filter by age（后端进行）"
          value={minAge}
        />
      </DemoSection>
      <DemoSection caption="query key 中的值改变时，会重新请求">
        <Input
          onChangeText={setRemoteName}
          placeholder="filter by name（后端进行）"
          value={remoteName}
        />
      </DemoSection>
      {Object.entries(state).map(([name, value]) => (
        <PropInfo key={name} propName={name} propValue={value} />
      ))}
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
