import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

export interface FieldRowProps {
  /** A text key. */
  label: string;
  value?: string | number | null;
  /** Takes the place of the value's text: a field, a switch, a badge. */
  children?: ReactNode;
  /** Puts the value below its label, as a long one does by itself. */
  isBelow?: boolean;
  /** Makes the whole row a button that leads on. */
  onPress?: () => void;
  disabled?: boolean;
}

/** A label at the left and its value at the right; what is too long for that stands below. */
export function FieldRow({
  label,
  value,
  children,
  isBelow = false,
  onPress,
  disabled,
}: FieldRowProps) {
  const content = (
    <View style={[styles.texts, !!children && styles.control, isBelow && styles.below]}>
      <Text style={styles.label}>{label}</Text>
      {children ?? <Text style={styles.value}>{keepTogether(value)}</Text>}
    </View>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {content}
      <Icon color={colors.icon.secondary} name="zt-details" size={font.size.l} />
    </Pressable>
  );
}

/** A date stays on one line with its time. */
const keepTogether = (value: FieldRowProps['value']) =>
  typeof value === 'string' ? value.replaceAll(/(\d) (?=\d)/g, '$1\u00A0') : value;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 46,
    marginLeft: 15,
    paddingRight: 15,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
  },
  pressed: { backgroundColor: colors.background.blueItem },
  texts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 15,
    rowGap: 6,
  },
  // A switch or a badge has no baseline.
  control: { alignItems: 'center' },
  below: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'stretch' },
  label: { color: colors.text.secondary, lineHeight: font.size.m * 1.6 },
  value: { maxWidth: '100%', lineHeight: font.size.m * 1.6 },
});
