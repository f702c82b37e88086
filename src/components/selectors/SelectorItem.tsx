import {
  Pressable,
  StyleSheet,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
  View,
} from 'react-native';
import { Icon, type GlyphName } from '@/components/Icon';
import { Text, type TextProps } from '@/components/Text';
import { font } from '@/components/tokens';

export interface SelectorItemLook {
  /** Each state has its own glyph, and none where this is given as undefined. */
  iconName?: GlyphName;
  iconColor?: string;
  /** Of the label. */
  color?: string;
  backgroundColor?: string;
}

export interface SelectorItemProps {
  name?: string;
  selected?: boolean;
  onPress?: () => void;
  iconRight?: boolean;
  /** The look in both states; that of the state itself comes on top. */
  props?: SelectorItemLook;
  selectedProps?: SelectorItemLook;
  unSelectedProps?: SelectorItemLook;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<TextStyle>;
  textProps?: Omit<TextProps, 'children'>;
  role?: 'checkbox' | 'radio';
}

export function SelectorItem({
  name,
  selected = false,
  onPress,
  iconRight = false,
  props,
  selectedProps,
  unSelectedProps,
  containerStyle,
  labelStyle,
  iconStyle,
  textProps,
  role = 'checkbox',
}: SelectorItemProps) {
  const state: SelectorItemLook = selected
    ? { iconName: 'zt-confirm', ...selectedProps }
    : { iconName: 'zt-unconfirmed', ...unSelectedProps };
  const { iconName, iconColor, color, backgroundColor } = { ...props, ...state };

  const glyph = iconName && (
    <Icon color={iconColor} name={iconName} size={font.size.xl} style={[styles.glyph, iconStyle]} />
  );
  const content = (
    <>
      {!iconRight && glyph}
      <Text {...textProps} style={[styles.label, labelStyle, !!color && { color }]}>
        {name}
      </Text>
      {iconRight && glyph}
    </>
  );
  const style = [
    styles.row,
    containerStyle,
    iconRight && styles.iconRight,
    !!backgroundColor && { backgroundColor },
  ];
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <Pressable accessibilityRole={role} aria-checked={selected} onPress={onPress} style={style}>
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: 30,
    paddingVertical: 5,
  },
  iconRight: { justifyContent: 'space-between' },
  glyph: { marginHorizontal: 5 },
  label: { flexShrink: 1, minWidth: 0, marginHorizontal: 5, fontSize: font.size.l },
});
