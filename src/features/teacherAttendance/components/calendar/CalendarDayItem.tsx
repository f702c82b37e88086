import { StyleSheet, View } from 'react-native';
import { clippedTitle } from '@/components/calendar';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import type { CalendarChip } from './chips';

interface CalendarDayItemProps {
  chip: CalendarChip;
  dayBodyHeight: number;
  maxShowCount: number;
}

/** One entry in the cell of a day. */
export function CalendarDayItem({ chip, dayBodyHeight, maxShowCount }: CalendarDayItemProps) {
  const { type, title, fgColor, bgColor, borderColor, badgeColor } = chip;
  const height = Math.floor(dayBodyHeight / maxShowCount) - 2;
  const isShift = type === 'shift';
  const border = isShift ? styles.topBorder : styles.leftBorder;
  const lineHeight = isShift ? height - styles.topBorder.borderTopWidth : height;
  return (
    <View
      style={[
        styles.chip,
        { height, backgroundColor: bgColor },
        borderColor !== undefined && [border, { borderColor }],
      ]}
    >
      <Text
        allowFontScaling={false}
        ellipsizeMode="clip"
        numberOfLines={1}
        style={[styles.title, { color: fgColor, lineHeight }]}
      >
        {title}
      </Text>
      {badgeColor && <View style={[styles.badge, { backgroundColor: badgeColor }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // What is pressed is the day below.
  chip: {
    justifyContent: 'center',
    marginTop: 2,
    marginHorizontal: 1,
    borderRadius: 4,
    pointerEvents: 'none',
  },
  topBorder: { borderTopWidth: 2 },
  leftBorder: { borderLeftWidth: 2 },
  title: { ...clippedTitle, marginHorizontal: 1, fontSize: font.size.xxs, textAlign: 'center' },
  badge: { position: 'absolute', top: -1, right: -1, width: 6, height: 6, borderRadius: 3 },
});
