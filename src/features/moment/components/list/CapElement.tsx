/*
 * Shows a date icon and the day above a card, followed by the time if asked for; an empty place of
 * equal height can stand in where a card has no day.
 */
import { StyleSheet, View } from 'react-native';
import { dateFormat } from '@/common/dates';
import { DateIcon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { useDateWithWeekStr } from '@/core/hooks';

interface CapElementProps {
  createAt: string;
  showTime?: boolean;
}

/** The day above a card. */
export function CapElement({ createAt, showTime = false }: CapElementProps) {
  const day = useDateWithWeekStr(createAt);
  return (
    <View style={styles.row}>
      <DateIcon color={colors.ui.primary} inputDate={new Date(createAt)} size={30} />
      <Text style={styles.text}>{showTime ? `${day}${dateFormat(createAt, 'HH:mm')}` : day}</Text>
    </View>
  );
}

/** Keeps the height of a day free. */
export const CapPlace = () => <View style={styles.place} />;

/**
 * Shared by the row and the empty place, so both stay 42 high. The row's padding lies within that
 * height, so changing it does not move the cards.
 */
const place = { height: 42 };

const styles = StyleSheet.create({
  place,
  row: {
    ...place,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: 4,
    paddingBottom: 8,
  },
  text: { color: colors.text.secondary, fontSize: font.size.m },
});
