import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import type { ContactBookDetailItem } from '../../rules/detail';
import { castItemValue } from '../../rules/items';
import type { PictureEntry, TextEntry } from '../../types';
import { PictureGrid } from './PictureGrid';

interface SummaryProps {
  summaryItem?: ContactBookDetailItem;
  imageItem?: ContactBookDetailItem;
}

/** The words about the day, and its pictures. */
export function Summary({ summaryItem, imageItem }: SummaryProps) {
  const [text] = castItemValue<TextEntry>(summaryItem?.value ?? []);
  return (
    <View style={styles.summary}>
      {!!text?.value && (
        <Text selectable style={styles.text}>
          {text.value}
        </Text>
      )}
      <PictureGrid pictures={castItemValue<PictureEntry>(imageItem?.value ?? [])} />
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 12, paddingHorizontal: 15, paddingBottom: 15 },
  text: { lineHeight: font.size.m * 1.6 },
});
