import { StyleSheet, View } from 'react-native';
import { UNICODE_CODE_POINT } from '@/common/constant';
import { ContactBookItemType } from '@/common/constant/contactBook';
import { keyExtractor } from '@/components/keyExtractor';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { type ContactBookDetailItem, getItemValueStringList } from '../../detail';
import { castItemValue } from '../../items';
import type { PictureEntry } from '../../types';
import { PictureGrid } from './PictureGrid';
import { Row } from './Row';

/** The rest of a record, item by item. */
export const NormalItems = ({ normalItems }: { normalItems: ContactBookDetailItem[] }) =>
  normalItems.map((item, index) => <NormalItem key={item.id} isFirst={index === 0} item={item} />);

interface NormalItemProps {
  item: ContactBookDetailItem;
  isFirst: boolean;
}

function NormalItem({ item, isFirst }: NormalItemProps) {
  const entries = getItemValueStringList(item);
  if (item.type === ContactBookItemType.Text || item.type === ContactBookItemType.Image) {
    return (
      <Row hideBorder={isFirst} vertical>
        <Text style={styles.label}>{item.name}</Text>
        {item.type === ContactBookItemType.Image ? (
          <View style={styles.pictures}>
            <PictureGrid pictures={castItemValue<PictureEntry>(item.value)} />
          </View>
        ) : (
          <Text selectable style={styles.text}>
            {entries[0]?.string}
          </Text>
        )}
      </Row>
    );
  }
  return (
    <Row hideBorder={isFirst} vertical="auto">
      <Text style={[styles.label, styles.name]}>{item.name}</Text>
      <View style={styles.entries}>
        {entries.map(({ string, color, recordTime }, index) => (
          <View key={keyExtractor(index)} style={styles.entry}>
            <Text style={color ? { color } : undefined}>{string}</Text>
            {!!recordTime && <Text style={styles.small}>{recordTime}</Text>}
            {index < entries.length - 1 && (
              <Text style={styles.small}>{UNICODE_CODE_POINT.JP_COMMA}</Text>
            )}
          </View>
        ))}
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  label: { color: colors.text.secondary },
  name: { maxWidth: '50%' },
  text: { lineHeight: font.size.m * 1.6 },
  pictures: { width: '100%' },
  entries: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    flexGrow: 1,
    flexShrink: 1,
    justifyContent: 'flex-end',
    rowGap: 4,
  },
  entry: { flexDirection: 'row', alignItems: 'baseline' },
  small: { color: colors.text.third, fontSize: font.size.s },
});
