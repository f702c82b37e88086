import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { pressWithSpace } from '@/components/spaceKey';
import { font, type ClassSelectorTheme } from '@/components/tokens';
import { Center, LeftItem, RightItem, type IconPosition } from './cells';
import type { TreeRowData } from './treeRows';

type OfRow<Node, Value> = (row: TreeRowData<Node>) => Value;

export interface RowLook<Node> {
  /** Per level of the tree, or told by the row. */
  indentWidth?: number | OfRow<Node, number>;
  iconPosition?: IconPosition;
  /** These three replace a whole cell. */
  leftComponent?: OfRow<Node, ReactNode>;
  centerComponent?: OfRow<Node, ReactNode>;
  rightComponent?: OfRow<Node, ReactNode>;
  /** Replaces the cell of the glyph. */
  iconComponent?: OfRow<Node, ReactNode>;
  containerStyle?: OfRow<Node, StyleProp<ViewStyle>>;
  textStyle?: OfRow<Node, StyleProp<TextStyle>>;
  /** What the rows are for a screen reader: one of them is chosen, or any number. */
  role?: 'radio' | 'checkbox';
}

interface CellsProps<Node> extends RowLook<Node> {
  row: TreeRowData<Node>;
  theme: ClassSelectorTheme;
}

interface SelectorRowProps<Node> extends CellsProps<Node> {
  disabled: boolean;
  /** A header among the rows, which nobody can choose. */
  isHeader: boolean;
  onPress: () => void;
}

export function SelectorRow<Node>({
  disabled,
  isHeader,
  onPress,
  role,
  containerStyle,
  ...cells
}: SelectorRowProps<Node>) {
  const { row, theme } = cells;
  const backgroundColor = row.selected ? theme.selectedBackgroundColor : theme.backgroundColor;
  const style = [styles.row, { backgroundColor }, containerStyle?.(row)];
  if (isHeader) {
    return (
      <View style={style}>
        <Cells {...cells} />
      </View>
    );
  }
  return (
    <Pressable
      accessibilityRole={role}
      aria-checked={row.selected}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [style, pressed && styles.pressed]}
      {...pressWithSpace}
    >
      <Cells {...cells} />
    </Pressable>
  );
}

function Cells<Node>({
  row,
  theme,
  indentWidth = 20,
  iconPosition = 'none',
  leftComponent,
  centerComponent,
  rightComponent,
  iconComponent,
  textStyle,
}: CellsProps<Node>) {
  const indent = typeof indentWidth === 'function' ? indentWidth(row) : row.depth * indentWidth;
  const isIconInCenter = iconPosition === 'beforeLabel' || iconPosition === 'afterLabel';

  function drawCenter() {
    if (isIconInCenter && iconComponent) return iconComponent(row);
    return (
      <Center
        color={theme.color}
        iconColor={theme.selectedIconColor}
        iconPosition={iconPosition}
        iconShow={isIconInCenter}
        name={row.label}
        textStyle={[styles.label, textStyle?.(row)]}
      />
    );
  }
  function drawRight() {
    if (iconPosition !== 'rowEnd') return null;
    if (iconComponent) return iconComponent(row);
    return <RightItem iconColor={theme.selectedIconColor} iconShow={row.selected} />;
  }
  return (
    <>
      {leftComponent ? leftComponent(row) : <LeftItem indentWidth={indent} />}
      {centerComponent ? centerComponent(row) : drawCenter()}
      {rightComponent ? rightComponent(row) : drawRight()}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 50,
    paddingHorizontal: 16,
  },
  pressed: { opacity: 0.6 },
  label: { flexShrink: 1, fontSize: font.size.l },
});
