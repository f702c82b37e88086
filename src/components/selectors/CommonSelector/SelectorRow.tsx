import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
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

interface CellsProps<Node> {
  row: TreeRowData<Node>;
  look: RowLook<Node>;
  theme: ClassSelectorTheme;
}

interface SelectorRowProps<Node> extends CellsProps<Node> {
  index: number;
  /** Whatever the row itself says. */
  selected: boolean;
  disabled: boolean;
  /** A header among the rows, which nobody can choose. */
  isHeader: boolean;
  onPress: (index: number) => void;
}

/** Gets only what stays the same from tap to tap, so that no other row is drawn again. */
export function SelectorRow<Node>({
  index,
  row: plainRow,
  selected,
  disabled,
  isHeader,
  onPress,
  look,
  theme,
}: SelectorRowProps<Node>) {
  const row = { ...plainRow, selected };
  const backgroundColor = selected ? theme.selectedBackgroundColor : theme.backgroundColor;
  const style = [styles.row, { backgroundColor }, look.containerStyle?.(row)];
  const cells = <Cells look={look} row={row} theme={theme} />;
  if (isHeader) return <View style={style}>{cells}</View>;
  return (
    <Pressable
      accessibilityRole={look.role}
      aria-checked={selected}
      disabled={disabled}
      onPress={() => onPress(index)}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      {cells}
    </Pressable>
  );
}

function Cells<Node>({ row, look, theme }: CellsProps<Node>) {
  const { indentWidth = 20, iconPosition = 'none', iconComponent, textStyle } = look;
  const { leftComponent, centerComponent, rightComponent } = look;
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
    minHeight: 50,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  pressed: { opacity: 0.6 },
  label: { flexShrink: 1, minWidth: 0, fontSize: font.size.l },
});
