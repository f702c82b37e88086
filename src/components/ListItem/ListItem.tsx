import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { glyphMap, Icon, type GlyphName } from '@/components/Icon';
import { colors, font, shadow } from '@/components/tokens';
import { createElement, type Slot } from './createElement';
import { useIsInCardList } from './inCardList';
import { getLeftStyle, type LeftElementStyle } from './leftStyle';

export interface ListItemProps<Item> {
  item: Item;
  /** Above the card. */
  capElement?: Slot<Item>;
  /** Inside the card but outside of what can be pressed, as the footer. */
  headerElement?: Slot<Item>;
  /** Without it, the glyph that the item's `icon` names. */
  leftElement?: Slot<Item>;
  titleElement?: Slot<Item>;
  subtitleElement?: Slot<Item>;
  rightElement?: Slot<Item>;
  footerElement?: Slot<Item>;
  onPress?: (item: Item) => void;
  onLongPress?: (item: Item) => void;
  /** Dims the row while it is pressed. */
  hasOpacity?: boolean;
  hasShadow?: boolean;
  disabled?: boolean;
  itemWrapperStyle?: StyleProp<ViewStyle> | ((item: Item) => StyleProp<ViewStyle>);
  itemContainerStyle?: StyleProp<ViewStyle>;
  leftElementStyle?: LeftElementStyle;
  rightElementStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

/** A card with one row that can be pressed. */
export function ListItem<Item>({
  item,
  capElement,
  headerElement,
  leftElement,
  titleElement,
  subtitleElement,
  rightElement,
  footerElement,
  hasShadow = true,
  itemWrapperStyle,
  leftElementStyle = 'flex-start',
  rightElementStyle,
  contentStyle,
  titleStyle,
  subTitleStyle,
  ...rowProps
}: ListItemProps<Item>) {
  const isInCardList = useIsInCardList();
  const draw = (ele: Slot<Item>, style?: StyleProp<TextStyle>) =>
    createElement({ ele, eleFuncParam: item, style });

  return (
    <>
      {draw(capElement, styles.cap)}
      <View
        style={[
          styles.card,
          isInCardList && styles.inCardList,
          hasShadow && shadow,
          typeof itemWrapperStyle === 'function' ? itemWrapperStyle(item) : itemWrapperStyle,
        ]}
      >
        {draw(headerElement)}
        <Row item={item} {...rowProps}>
          {draw(leftElement ?? getItemGlyph(item), getLeftStyle(leftElementStyle))}
          <View style={[styles.content, contentStyle]}>
            {draw(titleElement, [styles.title, titleStyle])}
            {draw(subtitleElement, [styles.subtitle, subTitleStyle])}
          </View>
          {draw(rightElement, [styles.right, rightElementStyle])}
        </Row>
        {draw(footerElement)}
      </View>
    </>
  );
}

type RowProps<Item> = Pick<
  ListItemProps<Item>,
  | 'item'
  | 'onPress'
  | 'onLongPress'
  | 'hasOpacity'
  | 'disabled'
  | 'itemContainerStyle'
  | 'accessibilityLabel'
  | 'testID'
> & { children: ReactNode };

function Row<Item>({
  item,
  onPress,
  onLongPress,
  hasOpacity = false,
  disabled = false,
  itemContainerStyle,
  ...props
}: RowProps<Item>) {
  if (!onPress && !onLongPress) return <View style={[styles.row, itemContainerStyle]} {...props} />;
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress && (() => onPress(item))}
      onLongPress={onLongPress && (() => onLongPress(item))}
      style={({ pressed }) => [
        styles.row,
        itemContainerStyle,
        hasOpacity && pressed && styles.pressed,
      ]}
      {...props}
    />
  );
}

function getItemGlyph(item: unknown) {
  if (typeof item !== 'object' || item === null || !('icon' in item)) return null;
  return isGlyphName(item.icon) && <Icon name={item.icon} size={font.size.xxl} />;
}

const isGlyphName = (name: unknown): name is GlyphName =>
  typeof name === 'string' && Object.hasOwn(glyphMap, name);

const styles = StyleSheet.create({
  cap: { marginBottom: 5 },
  card: {
    marginBottom: 10,
    paddingHorizontal: 18,
    paddingVertical: 10,
    borderRadius: 10,
    backgroundColor: colors.background.primary,
  },
  inCardList: { flexGrow: 1, marginBottom: 0 },
  row: { flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: 0.5 },
  // Long texts beside it leave the title its room.
  content: { flex: 1, minWidth: '30%' },
  title: { color: colors.text.primary, fontSize: font.size.m },
  subtitle: { marginTop: 5, color: colors.text.primary, fontSize: font.size.xs },
  right: { flexShrink: 1, minWidth: 0, marginLeft: 10 },
});
