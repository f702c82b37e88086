import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Picker,
  type PickerOption,
  type PickerProps,
  type PickerValue,
} from '@/components/pickers/Picker';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { padZeroStart } from '@/core/texts';
import { DemoPage } from '../../components/DemoPage';

const relations = ['祖父', '父', '母', '祖母', 'その他'].map((label, index) => ({
  label,
  value: index + 1,
}));
const createNumbers = (count: number): PickerOption<string>[] =>
  Array.from({ length: count }, (_, number) => {
    const text = padZeroStart(number);
    return { label: text, value: text };
  });
const hours = [{ label: '', value: '' }, ...createNumbers(24)];
const minutes = createNumbers(60);

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    {children}
  </View>
);

const BoxedPicker = <Value extends PickerValue>(props: PickerProps<Value>) => (
  <Picker containerStyle={styles.box} labelStyle={styles.value} {...props} />
);

export function Pickers() {
  const [guardianId, setGuardianId] = useState<number | undefined>(3);
  const [{ hour, minute }, setTime] = useState({ hour: '07', minute: '12' });
  return (
    <DemoPage title="Pickers" isScrolling={false}>
      <Row label="保護者の続柄">
        <BoxedPicker onOk={setGuardianId} options={relations} selectedValue={guardianId} />
        <Text>{`guardianId: ${guardianId}`}</Text>
      </Row>
      <Row label="时间">
        <BoxedPicker
          onOk={(chosen = '') => setTime({ hour: chosen, minute: chosen && '00' })}
          options={hours}
          selectedValue={hour}
        />
        <Text>:</Text>
        <BoxedPicker
          enabled={hour !== ''}
          onOk={(chosen = '') => setTime({ hour, minute: chosen })}
          options={minutes}
          selectedValue={minute}
          showIcon
        />
      </Row>
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { width: 90, textAlign: 'right' },
  box: {
    width: 60,
    height: 30,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.text.fourth,
    backgroundColor: colors.background.primary,
  },
  value: { textAlign: 'right' },
});
