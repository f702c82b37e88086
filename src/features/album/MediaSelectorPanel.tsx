import { Image } from 'expo-image';
import { Pressable, StyleSheet } from 'react-native';
import { useAlert } from '@/components/alerts';
import { List, type ListQuery } from '@/components/List';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';

/** What tells the pictures and the videos of the album apart. */
export interface MediaKind<Item> {
  /** A text key that names one of them. */
  name: string;
  getId: (item: Item) => number;
  getPreviewImg: (item: Item) => string | null | undefined;
}

interface MediaSelectorPanelProps<Item> {
  kind: MediaKind<Item>;
  dataList?: Item[];
  query: ListQuery;
  /** In the order in which they were ticked. */
  selected: Item[];
  setSelected: (selected: Item[]) => void;
  maxCount: number;
  /** A text key, told when one more is ticked. */
  maxCountMsg?: string;
}

export function MediaSelectorPanel<Item>({
  kind: { name, getId, getPreviewImg },
  dataList,
  query,
  selected,
  setSelected,
  maxCount,
  maxCountMsg,
}: MediaSelectorPanelProps<Item>) {
  const alert = useAlert();
  const translate = useTranslate();
  const tickedIds = new Set(selected.map(getId));

  function toggle(item: Item) {
    const id = getId(item);
    if (tickedIds.has(id)) setSelected(selected.filter((other) => getId(other) !== id));
    else if (selected.length < maxCount) setSelected([...selected, item]);
    else alert({ title: i18nKeys.QK_MOMENT, message: maxCountMsg });
  }

  return (
    <List
      data={dataList}
      query={query}
      numColumns={3}
      keyExtractor={(item) => String(getId(item))}
      renderItem={({ item, index }) => (
        <MediaTile
          isSelected={tickedIds.has(getId(item))}
          label={`${translate(name)} ${index + 1}`}
          onPress={() => toggle(item)}
          preview={getPreviewImg(item)}
        />
      )}
    />
  );
}

interface MediaTileProps {
  preview?: string | null;
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

const MediaTile = ({ preview, label, isSelected, onPress }: MediaTileProps) => (
  <Pressable
    accessibilityLabel={label}
    accessibilityRole="checkbox"
    aria-checked={isSelected}
    onPress={onPress}
    style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
  >
    <Image source={preview} recyclingKey={preview} contentFit="cover" style={styles.picture} />
    <Image
      source={isSelected ? require('~assets/img/checkOn.png') : require('~assets/img/checkOff.png')}
      style={styles.mark}
    />
  </Pressable>
);

const styles = StyleSheet.create({
  tile: { flex: 1, aspectRatio: 16 / 9, margin: 1 },
  pressed: { opacity: 0.7 },
  picture: { flex: 1, backgroundColor: colors.background.lightGrey },
  mark: { position: 'absolute', top: 4, right: 4, width: 22, height: 22 },
});
