import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyList } from '@/components/EmptyList';
import { CardList, type CardListHandle, keyExtractor, type ListQuery } from '@/components/List';
import type { NoticeListTabKeyEnum } from '../tabs';
import type { NoticeSummary } from '../types';
import { useNoticeGuide } from '../useNoticeGuide';
import { NoticeListItem } from './NoticeListItem';

interface NoticeFlatListProps {
  tabKey: NoticeListTabKeyEnum;
  notices?: readonly NoticeSummary[];
  query: ListQuery;
  refresh: () => unknown;
  /** Whether the tour of the screen shows the first card. */
  isGuided?: boolean;
}

export function NoticeFlatList({
  tabKey,
  notices,
  query,
  refresh,
  isGuided = false,
}: NoticeFlatListProps) {
  const { TourGuideZone } = useNoticeGuide();
  const list = useRef<CardListHandle>(null);
  return (
    <CardList
      ref={list}
      ListEmptyComponent={
        <TourGuideZone active={isGuided} id="content">
          <EmptyList isSuccess />
        </TourGuideZone>
      }
      contentContainerStyle={styles.rows}
      data={notices}
      keyExtractor={({ id }, index) => keyExtractor(index, id)}
      onEndReachedThreshold={0.4}
      onRefresh={refresh}
      query={query}
      renderItem={({ item, index }) => (
        <TourGuideZone
          active={isGuided && index === 0}
          id="content"
          listRef={list}
          style={styles.card}
        >
          <NoticeListItem notice={item} tabKey={tabKey} />
        </TourGuideZone>
      )}
    />
  );
}

const styles = StyleSheet.create({
  rows: { paddingTop: 12 },
  card: { flexGrow: 1 },
});
