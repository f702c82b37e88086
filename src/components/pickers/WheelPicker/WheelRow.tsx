import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import type { PickerOption } from '../types';
import { rowStyle } from './snapping';

export interface WheelItemProps {
  item: PickerOption;
  itemTextStyle: StyleProp<TextStyle>;
}

export interface WheelRowProps extends WheelItemProps {
  row: number;
  rowHeight: number;
  /** How many rows it is away from the band, 2 for all further ones. */
  distance: number;
  onPress: (row: number) => void;
  renderItem?: (props: WheelItemProps) => ReactNode;
}

const opacities = [1, 0.5, 0.2];

/** Memoised by hand, since the wheel draws its rows in a loop, at every step that it turns. */
export const WheelRow = memo(function WheelRow({
  item,
  itemTextStyle,
  row,
  rowHeight,
  distance,
  onPress,
  renderItem,
}: WheelRowProps) {
  return (
    <Pressable
      accessible={false}
      onPress={() => onPress(row)}
      style={[styles.row, rowStyle, { height: rowHeight, opacity: opacities[distance] }]}
      tabIndex={-1}
    >
      {renderItem ? (
        renderItem({ item, itemTextStyle })
      ) : (
        <Text numberOfLines={1} style={[styles.text, itemTextStyle]}>
          {item.label}
        </Text>
      )}
    </Pressable>
  );
});
WheelRow.displayName = 'WheelRow';

const styles = StyleSheet.create({
  row: { justifyContent: 'center', paddingHorizontal: 8 },
  text: { fontSize: font.size.xl + 2, color: colors.text.primary, textAlign: 'center' },
});
