import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Icon, type GlyphName } from '@/components/Icon';
import { Text, type TextProps } from '@/components/Text';
import { colors, font } from '@/components/tokens';

type Accessibility = Pick<PressableProps, 'accessibilityRole' | 'aria-checked'>;

export interface SettingItemProps extends Accessibility {
  /** Each element is a text key, a text or a view. */
  leftElement?: ReactNode;
  leftElementStyle?: StyleProp<TextStyle>;
  titleElement?: ReactNode;
  titleElementStyle?: StyleProp<TextStyle>;
  subTitleElement?: ReactNode;
  subTitleElementStyle?: StyleProp<TextStyle>;
  rightElement?: ReactNode;
  rightElementStyle?: StyleProp<TextStyle>;
  /** Stands at the right when there is no `rightElement`. */
  rightIcon?: GlyphName;
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** The rows below the first leave their top border to the row above. */
  isFirst?: boolean;
  isLast?: boolean;
  onPress?: () => void;
}

/** One row of a settings page. */
export function SettingItem({
  leftElement,
  leftElementStyle,
  titleElement,
  titleElementStyle,
  subTitleElement,
  subTitleElementStyle,
  rightElement,
  rightElementStyle,
  rightIcon,
  containerStyle,
  contentStyle,
  isFirst = false,
  isLast = false,
  onPress,
  ...accessibility
}: SettingItemProps) {
  const rowStyle = [
    styles.row,
    isFirst ? styles.first : styles.joined,
    isLast && styles.last,
    containerStyle,
  ];
  const content = (
    <>
      {draw(leftElement, [styles.left, leftElementStyle])}
      <View style={[styles.content, contentStyle]}>
        {draw(titleElement, titleElementStyle, 'row')}
        {draw(subTitleElement, [styles.subTitle, subTitleElementStyle])}
      </View>
      {draw(rightElement, [styles.right, rightElementStyle]) ??
        (rightIcon && (
          <Icon
            name={rightIcon}
            size={font.size.xl}
            color={colors.icon.secondary}
            style={styles.right}
          />
        ))}
    </>
  );
  if (!onPress) return <View style={rowStyle}>{content}</View>;
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={rowStyle} {...accessibility}>
      {content}
    </Pressable>
  );
}

function draw(element: ReactNode, style: StyleProp<TextStyle>, variant?: TextProps['variant']) {
  if (!element) return null;
  if (typeof element === 'string') {
    return (
      <Text style={style} variant={variant}>
        {element}
      </Text>
    );
  }
  return <View style={style}>{element}</View>;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 15,
    borderWidth: 1,
    borderColor: colors.line.primary,
    backgroundColor: colors.background.primary,
  },
  first: { borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  joined: { borderTopWidth: 0 },
  last: { borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
  left: { marginRight: 10 },
  content: { flex: 1 },
  subTitle: { marginTop: 5, fontSize: font.size.xs },
  right: { marginLeft: 10 },
});
