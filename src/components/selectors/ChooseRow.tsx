import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Icon, type GlyphName } from '@/components/Icon';
import { Text, type TextProps } from '@/components/Text';
import { componentStyle, font, type ClassSelectorTheme } from '@/components/tokens';

export interface ChooseRowProps {
  /** Text keys or texts. */
  label?: string;
  name?: string;
  isLoading?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  isShowIcon?: boolean;
  iconName?: GlyphName;
  iconSize?: number;
  isShowIndicator?: boolean;
  indicatorSize?: 'small' | 'large' | number;
  /** Stands in place of the name and the glyph. */
  rightComponent?: ReactNode;
  theme?: Partial<ClassSelectorTheme> & { indicatorColor?: string };
  containerStyle?: StyleProp<ViewStyle>;
  leftTextStyle?: StyleProp<TextStyle>;
  leftTextProps?: Omit<TextProps, 'children'>;
  rightTextProps?: Omit<TextProps, 'children'>;
  rightContainerStyle?: StyleProp<ViewStyle>;
}

/** The row of a form or screen that opens a chooser: what is chosen, and its name. */
export function ChooseRow({
  label,
  name = '',
  isLoading = false,
  disabled = false,
  onPress,
  isShowIcon = true,
  iconName = 'zp-caret-down',
  iconSize = font.size.l,
  isShowIndicator = true,
  indicatorSize,
  rightComponent,
  theme,
  containerStyle,
  leftTextStyle,
  leftTextProps,
  rightTextProps,
  rightContainerStyle,
}: ChooseRowProps) {
  const look = { ...componentStyle.singleClassSelector.default, ...theme };

  function drawRight() {
    if (isLoading) {
      const color = look.indicatorColor && { color: look.indicatorColor };
      return isShowIndicator && <ActivityIndicator size={indicatorSize ?? 'small'} {...color} />;
    }
    if (rightComponent) return rightComponent;
    return (
      <>
        {!!name && (
          <Text numberOfLines={1} {...rightTextProps} style={[styles.name, { color: look.color }]}>
            {name}
          </Text>
        )}
        {isShowIcon && <Icon color={look.dropDownIconColor} name={iconName} size={iconSize} />}
      </>
    );
  }
  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={isLoading}
      disabled={disabled || isLoading}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        { backgroundColor: look.backgroundColor },
        containerStyle,
        pressed && styles.pressed,
      ]}
    >
      <Text
        {...leftTextProps}
        style={[styles.label, !name && styles.onlyLabel, { color: look.labelColor }, leftTextStyle]}
      >
        {label}
      </Text>
      {!disabled && <View style={[styles.right, rightContainerStyle]}>{drawRight()}</View>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    minHeight: 44,
  },
  pressed: { opacity: 0.6 },
  // A long name is cut before the label is.
  label: { flexGrow: 1, flexShrink: 0, maxWidth: '65%' },
  onlyLabel: { flexShrink: 1, maxWidth: '100%' },
  right: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    flexShrink: 1,
    gap: 5,
  },
  name: { flexShrink: 1, textAlign: 'right' },
});
