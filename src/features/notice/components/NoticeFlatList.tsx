import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyList } from '@/components/EmptyList';
import { keyExtractor } from '@/components/keyExtractor';
import { List, type ListHandle, type ListQuery } from '@/components/List';
import { column } from '@/components/tokens';
import type { NoticeListTabKeyEnum } from '../tabs';
import type { NoticeSummary } from '../types';
import { useNoticeGuide } from '../useNoticeGuide';
import { NoticeListItem } from './NoticeListItem';

interface NoticeFlatListProps {
  tabKey: NoticeListTabKeyEnum;
  notices?: readonly NoticeSummary[];
  query: ListQuery;
  refresh: () => unknown;
  loadMore: () => unknown;
  /** Whether the tour of the screen shows the first card. */
  isGuided?: boolean;
}

export function NoticeFlatList({
  tabKey,
  notices,
  query,
  refresh,
  loadMore,
  isGuided = false,
}: NoticeFlatListProps) {
  const { TourGuideZone } = useNoticeGuide();
  const list = useRef<ListHandle<NoticeSummary>>(null);
  return (
    <List
      ref={list}
      ListEmptyComponent={
        <TourGuideZone active={isGuided} id="content">
          <EmptyList isSuccess />
        </TourGuideZone>
      }
      contentContainerStyle={styles.rows}
      data={notices}
      keyExtractor={({ id }, index) => keyExtractor(index, id)}
      onEndReached={loadMore}
      onEndReachedThreshold={0.4}
      onRefresh={refresh}
      query={query}
      renderItem={({ item, index }) => (
        <TourGuideZone active={isGuided && index === 0} id="content" listRef={list}>
          <NoticeListItem notice={item} tabKey={tabKey} />
        </TourGuideZone>
      )}
      style={column.page}
    />
  );
}

const styles = StyleSheet.create({ rows: { paddingHorizontal: 16, paddingVertical: 12 } });
