import { Pressable, StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import { colors, font } from '@/components/tokens';
import { useToday } from '@/core/hooks';
import { glyphMap } from './glyphMap';
import { ICON_FONT } from './iconFont';

export type GlyphName = keyof typeof glyphMap;

export interface IconProps {
  name: GlyphName;
  size?: number;
  color?: string;
  onPress?: () => void;
  style?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

const TOUCH_SIZE = 44;

export function Icon({
  name,
  size = font.size.m,
  color = colors.icon.primary,
  onPress,
  style,
  accessibilityLabel,
  testID,
}: IconProps) {
  const glyph = String.fromCodePoint(glyphMap[name]);
  const look = [styles.glyph, { fontSize: size, lineHeight: size, color }];

  if (onPress) {
    return (
      <Pressable
        accessibilityLabel={accessibilityLabel}
        accessibilityRole="button"
        hitSlop={Math.max(0, (TOUCH_SIZE - size) / 2)}
        onPress={onPress}
        style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
        testID={testID}
      >
        <Text allowFontScaling={false} aria-hidden selectable={false} style={look}>
          {glyph}
        </Text>
      </Pressable>
    );
  }
  return (
    <Text
      accessibilityLabel={accessibilityLabel}
      // Without a label a screen reader would read out a character that means nothing.
      aria-hidden={accessibilityLabel === undefined}
      allowFontScaling={false}
      role={accessibilityLabel === undefined ? undefined : 'img'}
      selectable={false}
      style={[look, style]}
      testID={testID}
    >
      {glyph}
    </Text>
  );
}

export interface DateIconProps extends Omit<IconProps, 'name'> {
  /** Today, when absent. */
  inputDate?: Date;
}

/** A calendar leaf with the day of the month. */
export function DateIcon({ inputDate, ...props }: DateIconProps) {
  const today = useToday();
  const day = (inputDate ?? today).getDate();
  // The font has a leaf for each day from 1 to 31.
  return <Icon {...props} name={`calendar${day}` as GlyphName} />;
}

const styles = StyleSheet.create({
  glyph: { fontFamily: ICON_FONT, fontWeight: 'normal', includeFontPadding: false },
  button: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
