import { useAlert } from '@/components/alerts';
import { List, type ListQuery } from '@/components/List';
import { i18nKeys, useTranslate } from '@/i18n';
import { MediaTile } from './MediaTile';

/** What tells the pictures and the videos of the album apart. */
export interface MediaKind<Item> {
  /** A text key that names one of them. */
  name: string;
  getId: (item: Item) => number;
  getPreviewImg: (item: Item) => string | null | undefined;
}

export interface MediaSelectorPanelProps<Item> {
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
