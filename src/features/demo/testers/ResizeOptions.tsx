import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Input } from '@/components/Input';
import { Picker } from '@/components/pickers/Picker';
import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { DemoSection } from '../components/DemoSection';

const toOptions = <Value extends string | number>(values: readonly Value[]) =>
  values.map((value) => ({ label: String(value), value }));

const formats = toOptions(['default', 'JPEG', 'PNG', 'WEBP']);
const modes = toOptions(['contain', 'cover', 'stretch']);
const qualities = toOptions([0, 50, 100]);

type ValueOf<Options extends readonly { value: unknown }[]> = Options[number]['value'];

interface ResizeChoice {
  format: ValueOf<typeof formats>;
  mode: ValueOf<typeof modes>;
  quality: number;
  onlyScaleDown: boolean;
  /** As typed. */
  width: string;
  height: string;
}

export const firstChoice: ResizeChoice = {
  format: 'default',
  mode: 'contain',
  quality: 100,
  onlyScaleDown: false,
  width: '100',
  height: '100',
};

interface ResizeOptionsProps {
  choice: ResizeChoice;
  onChange: (choice: ResizeChoice) => void;
}

export function ResizeOptions({ choice, onChange }: ResizeOptionsProps) {
  const change = (changed: Partial<ResizeChoice>) => onChange({ ...choice, ...changed });
  const { format, mode, quality, onlyScaleDown, width, height } = choice;
  return (
    <DemoSection>
      <Row label="format: ">
        <Picker
          containerStyle={styles.field}
          onOk={(chosen) => change({ format: chosen })}
          options={formats}
          selectedValue={format}
        />
      </Row>
      <Row label="Mode: ">
        <Picker
          containerStyle={styles.field}
          onOk={(chosen) => change({ mode: chosen })}
          options={modes}
          selectedValue={mode}
        />
      </Row>
      <Row label="Only scale down? ">
        <Switch
          accessibilityLabel="Only scale down?"
          onValueChange={(isOn) => change({ onlyScaleDown: isOn })}
          value={onlyScaleDown}
        />
      </Row>
      <Row label="width: ">
        <Input
          accessibilityLabel="width"
          containerStyle={styles.field}
          keyboardType="decimal-pad"
          onChangeText={(text) => change({ width: text })}
          value={width}
        />
      </Row>
      <Row label="height: ">
        <Input
          accessibilityLabel="height"
          containerStyle={styles.field}
          keyboardType="decimal-pad"
          onChangeText={(text) => change({ height: text })}
          value={height}
        />
      </Row>
      <Row label="quality: ">
        <Picker
          containerStyle={styles.field}
          onOk={(chosen) => change({ quality: chosen })}
          options={qualities}
          selectedValue={quality}
        />
      </Row>
    </DemoSection>
  );
}

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text>{label}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 40,
  },
  field: { width: 140, height: 40, borderRadius: 4, backgroundColor: colors.background.secondary },
});
