import { StyleSheet, View } from 'react-native';
import { UNICODE_CODE_POINT } from '@/common/constant';
import { ContactBookItemType } from '@/common/constant/contactBook';
import { FieldRow } from '@/components/Card';
import { keyExtractor } from '@/components/List';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { type ContactBookDetailItem, getItemValueStringList } from '../../rules/detail';
import { castItemValue } from '../../rules/items';
import type { PictureEntry } from '../../types';
import { PictureGrid } from './PictureGrid';

/** The rest of a record, item by item. */
export const NormalItems = ({ normalItems }: { normalItems: ContactBookDetailItem[] }) =>
  normalItems.map((item) => <NormalItem key={item.id} item={item} />);

function NormalItem({ item }: { item: ContactBookDetailItem }) {
  const entries = getItemValueStringList(item);
  if (item.type === ContactBookItemType.Image)
    return (
      <FieldRow isBelow label={item.name}>
        <PictureGrid pictures={castItemValue<PictureEntry>(item.value)} />
      </FieldRow>
    );
  if (item.type === ContactBookItemType.Text)
    return (
      <FieldRow isBelow label={item.name}>
        <Text selectable style={styles.text}>
          {entries[0]?.string}
        </Text>
      </FieldRow>
    );
  return (
    <FieldRow label={item.name} labelStyle={styles.name}>
      <View style={styles.entries}>
        {entries.map(({ string, color, recordTime }, index) => (
          <View key={keyExtractor(index)} style={styles.entry}>
            <Text style={color ? { color } : undefined}>{string}</Text>
            {!!recordTime && <Text variant="note">{recordTime}</Text>}
            {index < entries.length - 1 && (
              <Text variant="note">{UNICODE_CODE_POINT.JP_COMMA}</Text>
            )}
          </View>
        ))}
      </View>
    </FieldRow>
  );
}

const styles = StyleSheet.create({
  name: { maxWidth: '50%' },
  text: { lineHeight: font.size.m * 1.6 },
  entries: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    flexGrow: 1,
    flexShrink: 1,
    justifyContent: 'flex-end',
    rowGap: 4,
  },
  entry: { flexDirection: 'row', alignItems: 'baseline' },
});
