import { memo, useMemo, type ReactNode } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  type ActivityIndicatorProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { Icon, type IconProps } from '@/components/Icon';
import { Text, type TextProps } from '@/components/Text';
import type { ButtonTheme } from '@/components/tokens';
import { useTranslate } from '@/i18n';
import { gapBeside, getButtonStyle, hitSlop, type ButtonType } from './buttonStyle';
import { clickOnce } from './clickOnce';

export interface ButtonProps {
  /** A text key, a view, or a function that draws the title in the given style. */
  title?: ReactNode | ((titleStyle: StyleProp<TextStyle>) => ReactNode);
  onPress?: () => void;
  type?: ButtonType;
  disabled?: boolean;
  fullWidth?: boolean;
  loading?: boolean;
  loadingRight?: boolean;
  hideTitleWhenLoading?: boolean;
  icon?: IconProps['name'];
  iconComponent?: ReactNode;
  iconRight?: boolean;
  theme?: Partial<ButtonTheme>;
  titleStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<TextStyle>;
  loadingStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  titleProps?: Omit<TextProps, 'children'>;
  iconProps?: Partial<IconProps>;
  loadingProps?: ActivityIndicatorProps;
  /** For a button without a title. */
  accessibilityLabel?: string;
  testID?: string;
}

const doNothing = () => {};

/** Memoised by hand, because list rows are often drawn by functions that the compiler leaves alone. */
export const Button = memo(function Button({
  title,
  onPress = doNothing,
  type = 'solid',
  disabled = false,
  fullWidth = false,
  loading = false,
  loadingRight = false,
  hideTitleWhenLoading = false,
  icon,
  iconComponent,
  iconRight = false,
  theme,
  titleStyle,
  iconStyle,
  loadingStyle,
  containerStyle,
  titleProps,
  iconProps,
  loadingProps,
  accessibilityLabel,
  testID,
}: ButtonProps) {
  const translate = useTranslate();
  const style = getButtonStyle(type, theme, disabled);
  // Said outright: left to the system, the name would hold the glyph or be gone with the title.
  const label = translate(accessibilityLabel ?? (typeof title === 'string' ? title : ''));
  const isTitleHidden = loading && hideTitleWhenLoading;

  // A new guard starts unlocked, so its lifetime is behaviour and not only a matter of speed.
  const press = useMemo(
    () =>
      clickOnce(() => {
        if (!disabled && !loading) onPress();
      }),
    [disabled, loading, onPress],
  );

  const spinner = loading && (
    <ActivityIndicator
      color={style.loadingColor}
      style={[!isTitleHidden && gapBeside(title, loadingRight), loadingStyle]}
      {...loadingProps}
    />
  );
  const glyph =
    !loading &&
    (iconComponent ??
      (icon && (
        <Icon
          name={icon}
          size={style.iconSize}
          color={style.iconColor}
          style={[gapBeside(title, iconRight), iconStyle]}
          {...iconProps}
        />
      )));

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label || undefined}
      aria-busy={loading}
      activeOpacity={0.8}
      disabled={disabled || loading}
      hitSlop={hitSlop}
      onPress={press}
      style={[style.container, fullWidth && styles.fullWidth, containerStyle]}
      testID={testID}
    >
      {!loadingRight && spinner}
      {!iconRight && glyph}
      {!isTitleHidden && drawTitle(title, [style.title, titleStyle], titleProps)}
      {iconRight && glyph}
      {loadingRight && spinner}
    </TouchableOpacity>
  );
});
Button.displayName = 'Button';

function drawTitle(
  title: ButtonProps['title'],
  style: StyleProp<TextStyle>,
  titleProps: ButtonProps['titleProps'],
) {
  if (typeof title === 'function') return title(style);
  if (typeof title !== 'string') return title;
  return (
    <Text style={style} {...titleProps} numberOfLines={1}>
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({ fullWidth: { width: '100%' } });
