import { type ComponentProps, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyList } from '@/components/EmptyList';
import { CardList, type CardListHandle, keyExtractor } from '@/components/List';
import { useInvalidateLeave } from '../mutations';
import type { useKidsInfo, useLeaveList } from '../queries';
import { useLeaveGuide } from '../useLeaveGuide';
import { LeaveListItem } from './LeaveListItem';

interface LeaveRowsProps extends Pick<
  ComponentProps<typeof CardList>,
  'contentContainerStyle' | 'ListHeaderComponent'
> {
  /** What the rows follow from. */
  kids: ReturnType<typeof useKidsInfo>;
  leaves: ReturnType<typeof useLeaveList>;
  /** Something in sight is being loaded. */
  isBusy: boolean;
  /** Whether the list itself shows it. */
  refreshing: boolean;
  /** Whether the tour of the screen ends here. */
  isGuided?: boolean;
}

export function LeaveRows({
  kids,
  leaves: { leaveList, ...query },
  isBusy,
  refreshing,
  isGuided = false,
  ...props
}: LeaveRowsProps) {
  const { TourGuideZone } = useLeaveGuide();
  const invalidateLeave = useInvalidateLeave();
  const list = useRef<CardListHandle>(null);
  const error = kids.loadingError ?? query.error;
  function reload() {
    kids.reload();
    invalidateLeave();
  }
  return (
    <CardList
      contentContainerStyle={styles.rows}
      {...props}
      ref={list}
      ListEmptyComponent={
        <TourGuideZone active={isGuided} id="content">
          <EmptyList isSuccess={!isBusy} />
        </TourGuideZone>
      }
      data={leaveList}
      keyExtractor={({ id }, index) => keyExtractor(index, id)}
      query={{ ...query, error, isError: error !== null, refetch: reload }}
      refreshing={refreshing}
      renderItem={({ item, index }) => (
        <TourGuideZone active={isGuided && index === 0} id="content" listRef={list}>
          <LeaveListItem isFetching={isBusy} item={item} kidMap={kids.kidMap} />
        </TourGuideZone>
      )}
    />
  );
}

const styles = StyleSheet.create({ rows: { paddingBottom: 4 } });
