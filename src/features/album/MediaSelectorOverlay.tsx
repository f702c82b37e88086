import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListButton } from '@/components/Button';
import type { ListQuery } from '@/components/List';
import { Overlay } from '@/components/Overlay';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ModalScreenHeader } from '@/components/ScreenHeader';
import { column } from '@/components/tokens';
import { useNextTitle } from '@/components/useNextTitle';
import { i18nKeys } from '@/i18n';
import { type MediaKind, MediaSelectorPanel } from './MediaSelectorPanel';

export interface MediaSelectorProps<Item> {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  maxCount: number;
  maxCountMsg?: string;
  onSelect: (selected: Item[]) => void;
}

interface MediaSelectorOverlayProps<Item> extends MediaSelectorProps<Item> {
  kind: MediaKind<Item>;
  dataList?: Item[];
  query: ListQuery;
  /** At the right end of the header. */
  filterComponent?: ReactNode;
}

/** The page on which pictures or videos of the school album are ticked. */
export function MediaSelectorOverlay<Item>({
  isVisible,
  setIsVisible,
  maxCount,
  maxCountMsg,
  onSelect,
  kind,
  dataList,
  query,
  filterComponent,
}: MediaSelectorOverlayProps<Item>) {
  const [selected, setSelected] = useState<Item[]>([]);
  const nextTitle = useNextTitle(selected.length);
  const [shown, setShown] = useState(dataList);
  const { getId } = kind;

  // A further page leaves the ticks alone; another list does not have them.
  if (shown !== dataList) {
    setShown(dataList);
    const isLonger = shown?.every((item, i) => dataList?.[i] && getId(dataList[i]) === getId(item));
    if (!isLonger) setSelected([]);
  }

  function close() {
    setIsVisible(false);
    setSelected([]);
  }
  function refetch() {
    setSelected([]);
    return query.refetch();
  }

  return (
    <Overlay animationType="slide" fullScreen isVisible={isVisible} onRequestClose={close}>
      <SafeAreaView>
        <ModalScreenHeader
          title={i18nKeys.QK_MOMENT}
          onGoBackPress={close}
          rightComponent={filterComponent}
        />
        <View style={[column.page, styles.panel]}>
          <MediaSelectorPanel
            kind={kind}
            dataList={dataList}
            query={{ ...query, refetch }}
            selected={selected}
            setSelected={setSelected}
            maxCount={maxCount}
            maxCountMsg={maxCountMsg}
          />
        </View>
        <ListButton
          disabled={selected.length === 0}
          onPress={() => {
            onSelect(selected);
            close();
          }}
          title={nextTitle}
        />
      </SafeAreaView>
    </Overlay>
  );
}

const styles = StyleSheet.create({ panel: { flex: 1 } });
