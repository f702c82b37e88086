import { StyleSheet, View } from 'react-native';
import { dateFormat, type DateLike, getWeek, isInvalidDate } from '@/common/dates';
import { DateIcon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { formatBracketText } from '@/core/texts';

/** The day and time above a card. */
export function DateCapItem({ inputDate }: { inputDate?: DateLike }) {
  if (!inputDate || isInvalidDate(inputDate)) return null;
  return (
    <View style={styles.row}>
      <DateIcon inputDate={new Date(inputDate)} size={2 * font.size.l} />
      <View>
        <Text variant="note">
          {dateFormat(inputDate, 'yyyy/MM/dd') + formatBracketText(getWeek(inputDate)?.nameAlias)}
        </Text>
        <Text variant="note">{dateFormat(inputDate, 'HH:mm')}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
