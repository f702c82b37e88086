import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Icon, type GlyphName } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';

/** Where the glyph of a row stands. */
export type IconPosition = 'none' | 'rowEnd' | 'beforeLabel' | 'afterLabel';

export const LeftItem = ({ indentWidth = 0 }: { indentWidth?: number }) =>
  indentWidth > 0 && <View style={[styles.indent, { width: indentWidth }]} />;

interface CenterProps {
  name: string;
  container?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  iconShow?: boolean;
  iconPosition?: IconPosition | 'front';
  iconName?: GlyphName;
  iconColor?: string;
  iconSize?: number;
  color?: string;
}

/** A label, with a glyph only where the position is one beside it. */
export function Center({
  name,
  container,
  textStyle,
  iconShow = false,
  iconPosition = 'front',
  iconName = 'zt-confirm',
  iconColor,
  iconSize = 22,
  color,
}: CenterProps) {
  const glyph = iconShow && <Icon color={iconColor} name={iconName} size={iconSize} />;
  return (
    <View style={[styles.center, container]}>
      {iconPosition === 'beforeLabel' && glyph}
      <Text style={[styles.label, { color }, textStyle]}>{name}</Text>
      {iconPosition === 'afterLabel' && glyph}
    </View>
  );
}

interface RightItemProps {
  iconShow?: boolean;
  iconName?: GlyphName;
  iconColor?: string;
  iconSize?: number;
}

export const RightItem = ({
  iconShow = false,
  iconName = 'zp-checkmark-outline',
  iconColor = colors.ui.primary,
  iconSize = 28,
}: RightItemProps) =>
  iconShow && (
    <View style={styles.right}>
      <Icon color={iconColor} name={iconName} size={iconSize} />
    </View>
  );

export const Separator = ({ borderColor }: { borderColor?: string }) => (
  <View style={[styles.separator, { borderColor }]} />
);

const styles = StyleSheet.create({
  indent: { height: '100%' },
  center: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
  label: { marginHorizontal: 5 },
  right: {
    flexBasis: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  separator: { borderBottomWidth: 1 },
});
