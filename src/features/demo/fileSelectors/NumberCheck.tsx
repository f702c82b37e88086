import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';

interface NumberCheckProps<Value> {
  name: string;
  values: readonly Value[];
  value: Value;
  onChange: (value: Value) => void;
}

export const NumberCheck = <Value extends number | boolean>({
  name,
  values,
  value,
  onChange,
}: NumberCheckProps<Value>) => (
  <View accessibilityLabel={name} accessibilityRole="radiogroup" style={styles.row}>
    <Text>{`${name}: `}</Text>
    {values.map((choice) => (
      <Pressable
        key={String(choice)}
        accessibilityRole="radio"
        aria-checked={choice === value}
        hitSlop={6}
        onPress={() => onChange(choice)}
        style={styles.choice}
      >
        <Icon
          name={choice === value ? 'zp-radio-button-on' : 'zp-radio-button-off'}
          size={22}
          color={colors.ui.primary}
        />
        <Text>{String(choice)}</Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 32 },
});
