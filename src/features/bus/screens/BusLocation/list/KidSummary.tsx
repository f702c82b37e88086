import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import type { ByBusKid } from '../../../types';
import { hasLeave } from './hasLeave';

interface KidSummaryProps {
  kidList?: readonly ByBusKid[];
  stationName?: string;
}

/** As wide as a letter: an empty line keeps its height by it. */
const IDEOGRAPHIC_SPACE = '\u3000';

export function KidSummary({ kidList = [], stationName = '' }: KidSummaryProps) {
  const translate = useTranslate();
  const count = (key: string, number: number) =>
    number > 0 ? [`${translate(key)}:${number}${translate(i18nKeys.QK_STATISTICS_PERSON)}`] : [];
  const counts = [
    ...count(i18nKeys.QK_KID_COUNT, kidList.length),
    ...count(i18nKeys.BUS_STATION_LEAVE_TEXT, kidList.filter(hasLeave).length),
  ];
  return (
    <View style={styles.row}>
      <Text style={styles.text}>{counts.join(IDEOGRAPHIC_SPACE) || IDEOGRAPHIC_SPACE}</Text>
      {!!stationName && <Text style={[styles.text, styles.station]}>{stationName}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 12,
    marginBottom: 8,
    marginHorizontal: 16,
  },
  text: { fontSize: font.size.m },
  station: { fontWeight: font.weight.bold },
});
