import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CheckBox, type CheckBoxProps } from '@/components/CheckBox';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

function FlippingCheckBox({ checked: start, ...props }: CheckBoxProps) {
  const [checked, setChecked] = useState(start);
  return <CheckBox checked={checked} onPress={() => setChecked((was) => !was)} {...props} />;
}

export const CheckBoxs = () => (
  <DemoPage title="CheckBox" isScrolling={false}>
    <DemoSection style={styles.row}>
      <FlippingCheckBox checked={false} text="CheckBox1" />
      <FlippingCheckBox checked text="CheckBox2" />
    </DemoSection>
    <DemoSection style={styles.column}>
      <CheckBox checked={false} disabled iconRight text="checkOff_iconRight_disabled" />
      <CheckBox checked disabled iconRight text="checkOn_iconRight_disabled" />
    </DemoSection>
    <DemoSection>
      <FlippingCheckBox checked={false} text="checkOn_isOpacity_true(default)" />
      <FlippingCheckBox checked isOpacity={false} text="checkOn_isOpacity_false" />
    </DemoSection>
  </DemoPage>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 30 },
  column: { alignItems: 'flex-start' },
});
