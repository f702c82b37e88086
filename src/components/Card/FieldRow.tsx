import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { keepTimes } from '@/core/texts';
import { useTranslate } from '@/i18n';
import { FieldLabel } from './fieldLabel';

export interface FieldRowProps {
  /** A text key, or a text of the institution. Without it the row goes on with the one above. */
  label?: string;
  /** Stars the label of what must be filled in. */
  required?: boolean;
  /** Says in small letters what is wanted. */
  tips?: string;
  value?: string | number | null;
  /** Takes the place of the value's text: a field, a switch, a badge. */
  children?: ReactNode;
  /** Puts the value below its label, as a long one does by itself. */
  isBelow?: boolean;
  /** A button at the right of the label; the rest stands below. */
  headerRight?: ReactNode;
  /** Makes the whole row a button that leads on. */
  onPress?: () => void;
  /** Of the arrow that says so. */
  arrowColor?: string;
  disabled?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  /** With a `marginLeft` the line above is indented, too. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** A label at the left and its value at the right; what is too long for that stands below. */
export function FieldRow({
  label = '',
  required = false,
  tips = '',
  value,
  children,
  headerRight,
  isBelow = !!headerRight,
  onPress,
  arrowColor = colors.icon.secondary,
  disabled,
  labelStyle,
  containerStyle,
}: FieldRowProps) {
  const translate = useTranslate();
  const hasControl = !!children && !isBelow;
  const frame = [
    fieldRowStyle,
    hasControl && styles.controlRow,
    hasControl && !!tips && styles.noteRow,
    containerStyle,
  ];
  // Nothing takes no room, not even below its label.
  const hasValue = value !== undefined && value !== null && value !== '';
  const note = !!tips && <Text style={styles.tips}>{tips}</Text>;
  const title = !!label && (
    <Text style={[styles.label, hasControl && styles.besideControl, labelStyle]}>
      {translate(label)}
      {!!required && <Text style={styles.required}> *</Text>}
    </Text>
  );
  const content = (
    <FieldLabel value={translate(label)}>
      <View style={styles.content}>
        <View
          style={[
            styles.sides,
            hasControl && styles.control,
            !label && styles.right,
            isBelow && styles.below,
          ]}
        >
          {headerRight ? (
            <View style={styles.head}>
              {title}
              {headerRight}
            </View>
          ) : (
            title
          )}
          {isBelow && note}
          {children ?? (hasValue && <Text style={styles.value}>{keepTimes(String(value))}</Text>)}
        </View>
        {!isBelow && note}
      </View>
    </FieldLabel>
  );
  if (!onPress) return <View style={frame}>{content}</View>;
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [frame, pressed && styles.pressed]}
    >
      {content}
      <Icon color={arrowColor} name="zt-details" size={font.size.l} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 46,
    marginLeft: 15,
    paddingRight: 15,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
  },
  pressed: { backgroundColor: colors.background.blueItem },
  // As high with a control as with a text.
  controlRow: { paddingVertical: 6 },
  noteRow: { paddingBottom: 12 },
  content: { flex: 1, gap: 4 },
  sides: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 15,
    rowGap: 6,
  },
  // A switch or a badge has no baseline.
  control: { alignItems: 'center' },
  right: { justifyContent: 'flex-end' },
  below: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'stretch' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 15 },
  // A name without a blank breaks, too.
  label: {
    flexShrink: 1,
    minWidth: 0,
    color: colors.text.secondary,
    lineHeight: font.size.m * 1.6,
  },
  // A long label takes two lines before it sends a switch below.
  besideControl: { maxWidth: '70%' },
  required: { color: colors.text.error },
  tips: { color: colors.text.third, fontSize: font.size.s, lineHeight: font.size.s * 1.6 },
  value: { maxWidth: '100%', lineHeight: font.size.m * 1.6 },
});

/** The frame of a row in a `FieldGroup`, for a chooser that brings the rest itself. */
export const fieldRowStyle = styles.row;
