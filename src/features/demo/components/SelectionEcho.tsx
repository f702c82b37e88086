import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { DemoSection } from './DemoSection';

/** What the selectors of a page share, as it stands. */
export const SelectionEcho = ({ selection }: { selection: unknown }) => (
  <DemoSection>
    <Text>选中项 变化:</Text>
    <Text>{JSON.stringify(selection)}</Text>
    <Text style={styles.note}>
      想赋初始值可直接给定只有 id 的对象， 之后selector 选中确认时会将 该对象覆盖成 实际数据 项
    </Text>
  </DemoSection>
);

const styles = StyleSheet.create({ note: { color: colors.text.fourth } });
