import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { keepTimes } from '@/core/texts';
import { useTranslate } from '@/i18n';

interface RowItemProps {
  label: string;
  value: string;
  valueColor?: string;
}

export function RowItem({ label, value, valueColor }: RowItemProps) {
  const translate = useTranslate();
  return (
    <Text style={styles.row}>
      <Text style={styles.label} suffix="：">
        {label}
      </Text>
      <Text style={valueColor ? { color: valueColor } : undefined}>
        {keepTimes(translate(value))}
      </Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1 },
  label: { color: colors.text.secondary },
});
