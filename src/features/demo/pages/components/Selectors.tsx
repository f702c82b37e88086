import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { ChooseRow } from '@/components/selectors/ChooseRow';
import { SelectorItem } from '@/components/selectors/SelectorItem';
import {
  SingleSelectorModal,
  type SingleSelectorModalHandle,
} from '@/components/selectors/SingleSelectorModal';
import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

const people = [
  { id: 1, name: '山田 花子' },
  { id: 2, name: '五分' },
  { id: 3, name: '4' },
];
const start = { id: 1, name: '22' };
const stateTitle = 'SelectorItem ---- 选中状态 ';

const Line = () => <View style={styles.line} />;

function SelectorItems() {
  const [selected, setSelected] = useState(true);
  return (
    <DemoSection>
      <View style={styles.bar}>
        <Text>{stateTitle}</Text>
        <Switch accessibilityLabel={stateTitle} onValueChange={setSelected} value={selected} />
      </View>
      <SelectorItem name="item1" selected={selected} />
      <SelectorItem
        iconRight
        name="item2"
        props={{ iconColor: 'red', color: 'blue', backgroundColor: '#eff', iconName: 'camera' }}
        selected={selected}
      />
      <SelectorItem
        iconRight
        name="item3 - 该项未选中时没有icon"
        props={{ iconColor: 'red', backgroundColor: '#ffe', iconName: 'camera' }}
        selected={selected}
        selectedProps={{ iconName: 'confirm2' }}
        unSelectedProps={{ iconName: undefined }}
      />
      <SelectorItem
        iconRight
        name="item3 - 该项绑了点击事件(点击切换选中状态)"
        onPress={() => setSelected((was) => !was)}
        props={{ iconColor: 'red', backgroundColor: '#fee', iconName: 'camera' }}
        selected={selected}
        selectedProps={{ iconName: 'confirm2', backgroundColor: '#eef' }}
        unSelectedProps={{ iconName: undefined }}
      />
    </DemoSection>
  );
}

function Choosers() {
  const [first, setFirst] = useState(start);
  const [second, setSecond] = useState(start);
  const firstChooser = useRef<SingleSelectorModalHandle>(null);
  const secondChooser = useRef<SingleSelectorModalHandle>(null);
  return (
    <DemoSection caption="单选器 modal">
      <Text>每次打开都会勾选 id 与 selected 的 id 相同的项</Text>
      <Button onPress={() => firstChooser.current?.open()} title="click to open (设置selected）" />
      <SingleSelectorModal
        dataList={people}
        onConfirm={setFirst}
        ref={firstChooser}
        selected={first}
        title="每次打开都勾选对应项"
      />
      <Text>{`selected id: ${first.id}; name: ${first.name}`}</Text>
      <Text>仅用 id 来决定是否选中，所以最初勾选的是 item 1</Text>
      <Line />
      <Button
        onPress={() => secondChooser.current?.open()}
        title="click to open (不设置selected）"
      />
      <SingleSelectorModal
        dataList={people}
        onConfirm={setSecond}
        ref={secondChooser}
        title="每次打开不会有勾选项"
      />
      <Text>{`selected：${second.name}`}</Text>
    </DemoSection>
  );
}

export const Selectors = () => (
  <DemoPage title="selector 组成部分">
    <SelectorItems />
    <DemoSection caption="ChooseRow">
      <ChooseRow label="label" onPress={() => {}} />
      <ChooseRow isLoading label="the selector is loading data" />
    </DemoSection>
    <Choosers />
  </DemoPage>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  line: { height: 1, backgroundColor: colors.line.primary },
});
