import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type DimensionValue,
  type ScrollViewInstance,
  type StyleProp,
  type TextStyle,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { clamp } from '@/common/numbers';
import { colors } from '@/components/tokens';
import { useStableCallback } from '@/core/hooks';
import { openWheels } from '../openWheels';
import type { PickerOption, PickerValue } from '../types';
import { ROW_HEIGHT, ROWS_IN_SIGHT } from './sizes';
import { getSnapping } from './snapping';
import { useNotches } from './useNotches';
import { WheelRow, type WheelRowProps } from './WheelRow';

export interface WheelProps {
  data: readonly PickerOption[];
  /** The value to show under the band. Without it, the wheel stays where it is turned to. */
  value?: PickerValue;
  /** Called at each option that passes under the band. */
  onValueChanging?: (event: { item: PickerOption }) => void;
  /** Called with the option on which the wheel has settled. */
  onValueChanged?: (event: { item: PickerOption }) => void;
  width?: DimensionValue;
  /** The wheel itself is 4.5 times as high. */
  rowHeight?: number;
  itemTextStyle?: StyleProp<TextStyle>;
  selectedItemStyle?: StyleProp<ViewStyle>;
  renderItem?: WheelRowProps['renderItem'];
  accessibilityLabel?: string;
}

const SETTLES_AFTER = 100;
const keys: Partial<Record<string, number>> = {
  ArrowUp: -1,
  ArrowDown: 1,
  PageUp: -5,
  PageDown: 5,
  Home: -Infinity,
  End: Infinity,
};
const actions = [{ name: 'decrement' }, { name: 'increment' }];

export function Wheel({
  data,
  value,
  onValueChanging,
  onValueChanged,
  width = '80%',
  rowHeight = ROW_HEIGHT,
  itemTextStyle,
  selectedItemStyle,
  renderItem,
  accessibilityLabel,
}: WheelProps) {
  const wheel = useRef<ViewInstance>(null);
  const list = useRef<ScrollViewInstance>(null);
  const position = useRef(NaN);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [settledRow, setSettledRow] = useState(0);
  const [turningRow, setTurningRow] = useState<number>();

  const valueRow = data.findIndex((option) => option.value === value);
  const restRow = value === undefined ? settledRow : Math.max(valueRow, 0);
  const isTurning = turningRow !== undefined;
  const shownRow = turningRow ?? restRow;

  const [start] = useState({ x: 0, y: restRow * rowHeight });

  // The value has the last word wherever the wheel has not just been turned to it.
  useLayoutEffect(() => {
    if (isTurning || position.current === restRow) return;
    position.current = restRow;
    list.current?.scrollTo({ y: restRow * rowHeight, animated: false });
  }, [isTurning, restRow, rowHeight]);

  const settle = useStableCallback(() => {
    const row = position.current;
    const item = data[row];
    setTurningRow(undefined);
    setSettledRow(row);
    if (item && row !== restRow) onValueChanged?.({ item });
  });
  useEffect(() => {
    openWheels.add(settle);
    return () => {
      openWheels.delete(settle);
      clearTimeout(timer.current);
    };
  }, [settle]);

  function passRow(row: number) {
    const item = data[row];
    if (!item || (!isTurning && row === position.current)) return;
    if (row !== position.current) {
      position.current = row;
      setTurningRow(row);
      onValueChanging?.({ item });
    }
    clearTimeout(timer.current);
    timer.current = setTimeout(settle, SETTLES_AFTER);
  }

  const turnBy = useStableCallback((distance: number) => {
    const row = clamp(position.current + distance, 0, data.length - 1);
    list.current?.scrollTo({ y: row * rowHeight, animated: false });
    passRow(row);
  });
  useNotches(wheel, turnBy);

  const turnTo = useStableCallback((row: number) => {
    list.current?.scrollTo({ y: row * rowHeight, animated: true });
  });

  const margin = ((ROWS_IN_SIGHT - 1) / 2) * rowHeight;
  return (
    <View
      accessible
      accessibilityActions={actions}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="adjustable"
      aria-valuemax={data.length - 1}
      aria-valuemin={0}
      aria-valuenow={shownRow}
      aria-valuetext={data[shownRow]?.label}
      onAccessibilityAction={({ nativeEvent }) =>
        turnBy(nativeEvent.actionName === 'increment' ? 1 : -1)
      }
      onKeyDown={(event) => {
        const distance = keys[event.nativeEvent.key];
        if (distance === undefined) return;
        event.preventDefault();
        turnBy(distance);
      }}
      ref={wheel}
      style={[styles.wheel, { width, height: ROWS_IN_SIGHT * rowHeight }]}
      tabIndex={0}
    >
      <View style={[styles.band, { top: margin, height: rowHeight }, selectedItemStyle]} />
      <ScrollView
        contentContainerStyle={{ paddingVertical: margin }}
        contentOffset={start}
        nestedScrollEnabled
        onScroll={({ nativeEvent }) => passRow(Math.round(nativeEvent.contentOffset.y / rowHeight))}
        ref={list}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        tabIndex={-1}
        testID="Wheel__rows"
        {...getSnapping(rowHeight)}
      >
        {data.map((item, row) => (
          <WheelRow
            key={item.value}
            distance={Math.min(Math.abs(row - shownRow), 2)}
            item={item}
            itemTextStyle={itemTextStyle}
            onPress={turnTo}
            renderItem={renderItem}
            row={row}
            rowHeight={rowHeight}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { overflow: 'hidden' },
  band: {
    position: 'absolute',
    width: '100%',
    borderRadius: 8,
    backgroundColor: colors.ui.primary,
    opacity: 0.3,
  },
});
