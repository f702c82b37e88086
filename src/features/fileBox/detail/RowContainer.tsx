/*
 * Lays out a label and its value side by side, with a line beneath. The caller's styles come last
 * in each array and so override the defaults, which is how the last row of a card drops its line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';

interface RowContainerProps {
  label: string;
  value?: string | null;
  /** Takes the place of the value's text. */
  valueComponent?: ReactNode;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The text is used only when valueComponent is null or undefined. valueStyle applies to that text
 * alone, not to a component given in its place.
 */
export const RowContainer = ({
  label,
  value,
  valueComponent,
  labelStyle,
  valueStyle,
  containerStyle,
}: RowContainerProps) => (
  <View style={[styles.row, containerStyle]}>
    <Text style={[styles.label, labelStyle]}>{label}</Text>
    {valueComponent ?? <Text style={[styles.value, valueStyle]}>{value}</Text>}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 15,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
  },
  label: { flexShrink: 0, color: colors.text.secondary },
  value: { flexShrink: 1 },
});
