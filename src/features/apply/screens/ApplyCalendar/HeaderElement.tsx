import { StyleSheet, View } from 'react-native';
import { ColorType } from '@/common/constant';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { StatusPill } from '../../components/StatusPill';
import type { ApplyDayRecord } from '../../types';

/** The band over a card: the item in the colour of its category, and whether it can be applied for. */
export function HeaderElement({ record }: { record: ApplyDayRecord }) {
  const color = ColorType.toColorValue(record.applyCategoryColorType);
  return (
    <View style={[styles.band, !!color && { backgroundColor: `${color}1a` }]}>
      <View style={[styles.bar, !!color && { backgroundColor: color }]} />
      <Text numberOfLines={1} style={styles.name}>
        {record.formattedCodeNameAlias}
      </Text>
      <StatusPill status={record.status} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 40,
    paddingRight: 12,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    overflow: 'hidden',
  },
  bar: { alignSelf: 'stretch', width: 8 },
  name: { flex: 1, fontSize: font.size.l, fontWeight: font.weight.bold },
});
