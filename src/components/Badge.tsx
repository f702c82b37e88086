import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors, componentStyle, font } from '@/components/tokens';

export interface BadgeProps {
  /** Nothing shows for 0. */
  value?: number;
  /** Off: a dot without the number. */
  showValue?: boolean;
  maxValue?: number;
  /** "rightTop" pins the badge to the corner of its parent. */
  align?: 'default' | 'rightTop';
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function Badge({
  value,
  showValue = true,
  maxValue = 99,
  align = 'default',
  style,
  textStyle,
}: BadgeProps) {
  if (!value) return null;
  return (
    <View style={[styles.dot, align === 'rightTop' && styles.rightTop, style]}>
      {showValue && (
        <Text numberOfLines={1} style={[styles.value, textStyle]}>
          {value > maxValue ? `${maxValue}+` : value}
        </Text>
      )}
    </View>
  );
}

const { backgroundColor, borderColor } = componentStyle.badge.default;

const styles = StyleSheet.create({
  dot: {
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    minWidth: 10,
    minHeight: 10,
    borderWidth: 0.5,
    borderRadius: 50,
    borderColor,
    backgroundColor,
  },
  rightTop: { position: 'absolute', top: 0, right: 0, zIndex: 99 },
  value: {
    paddingHorizontal: 5,
    color: colors.text.inverse,
    fontSize: font.size.s,
    // Makes a circle of a single digit.
    lineHeight: font.size.s + 4,
    textAlign: 'center',
  },
});
