import {
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { asDisabled } from '@/components/asDisabled';
import { Icon, type GlyphName } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, componentStyle, font, type CheckboxTheme } from '@/components/tokens';
import { useTranslate } from '@/i18n';

export interface CheckBoxProps {
  checked: boolean;
  /** Called with the new state; the caller keeps it. */
  onPress?: (checked: boolean) => void;
  text?: string;
  theme?: Partial<CheckboxTheme>;
  disabled?: boolean;
  /** A radio button passes "zp-radio-button-on" and "zp-radio-button-off". */
  checkedIcon?: GlyphName;
  uncheckedIcon?: GlyphName;
  iconSize?: number;
  iconRight?: boolean;
  /** Off: the box dims while it is pressed. */
  isOpacity?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** The gap between glyph and text. */
  splitStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

export function CheckBox({
  checked,
  onPress,
  text,
  theme,
  disabled = false,
  checkedIcon = 'zt-confirm',
  uncheckedIcon = 'zt-unconfirmed1',
  iconSize = font.size.xxl,
  iconRight = false,
  isOpacity = true,
  containerStyle,
  splitStyle,
  textStyle,
  accessibilityLabel,
  testID,
}: CheckBoxProps) {
  const translate = useTranslate();
  const look = { ...componentStyle.checkbox.default, ...theme };
  const enabledColor = checked ? look.checkedColor : look.uncheckedColor;
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel ?? translate(text)}
      accessibilityRole={checkedIcon === 'zp-radio-button-on' ? 'radio' : 'checkbox'}
      aria-checked={checked}
      {...asDisabled(disabled)}
      hitSlop={(44 - iconSize) / 2}
      // A disabled box keeps the touch from what lies behind it.
      onPress={() => !disabled && onPress?.(!checked)}
      style={({ pressed }) => [
        styles.box,
        containerStyle,
        iconRight ? styles.iconRight : styles.iconLeft,
        pressed && !isOpacity && styles.pressed,
      ]}
      testID={testID}
    >
      <Icon
        color={disabled ? look.disabledColor : enabledColor}
        name={checked ? checkedIcon : uncheckedIcon}
        size={iconSize}
      />
      <View style={[styles.split, splitStyle]} />
      {!!text && (
        <Text style={[styles.text, textStyle, disabled && { color: look.disabledColor }]}>
          {text}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  iconLeft: { flexDirection: 'row' },
  iconRight: { flexDirection: 'row-reverse' },
  pressed: { opacity: 0.2 },
  split: { width: 5 },
  text: { flexShrink: 1, color: colors.text.primary, fontSize: font.size.m },
});
