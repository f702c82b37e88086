import { StyleSheet, View } from 'react-native';
import { chunk } from '@/common/collections';
import { keyExtractor } from '@/components/List';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { Picture } from './Picture';

interface ImageGridProps {
  urls: readonly string[];
  /** Makes the pictures pressable; gets the place of the pressed one. */
  onPress?: (index: number) => void;
}

const MAX_COLUMNS = 3;

/** Square pictures in rows of three, or of fewer when there are fewer. */
export function ImageGrid({ urls, onPress }: ImageGridProps) {
  const translate = useTranslate();
  if (urls.length === 0) return null;
  const columns = Math.min(urls.length, MAX_COLUMNS);
  return (
    <View style={styles.grid}>
      {chunk(urls, columns).map((row, line) => (
        <View key={line} style={styles.row}>
          {row.map((url, place) => {
            const index = line * columns + place;
            return (
              <Picture
                key={keyExtractor(index, url)}
                accessibilityLabel={`${translate(i18nKeys.TASK_ATTACHMENT_PHOTO)} ${index + 1}`}
                containerStyle={styles.cell}
                imageStyle={styles.image}
                onPress={onPress && (() => onPress(index))}
                url={url}
              />
            );
          })}
          {Array.from({ length: columns - row.length }, (_, place) => (
            <View key={place} style={styles.room} />
          ))}
        </View>
      ))}
    </View>
  );
}

const GAP = 5;

const styles = StyleSheet.create({
  grid: { gap: GAP },
  row: { flexDirection: 'row', gap: GAP },
  cell: { flex: 1, aspectRatio: 1, backgroundColor: colors.background.secondary },
  image: { height: '100%' },
  room: { flex: 1 },
});
