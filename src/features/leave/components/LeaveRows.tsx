import { type ReactElement, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyList } from '@/components/EmptyList';
import { keyExtractor } from '@/components/keyExtractor';
import { List, type ListHandle } from '@/components/List';
import type { LeaveRecord } from '@/core/records/leave';
import { useInvalidateLeave } from '../mutations';
import type { useKidsInfo, useLeaveList } from '../queries';
import { useLeaveGuide } from '../useLeaveGuide';
import { LeaveListItem } from './LeaveListItem';

interface LeaveRowsProps {
  /** What the rows follow from. */
  kids: ReturnType<typeof useKidsInfo>;
  leaves: ReturnType<typeof useLeaveList>;
  /** Something in sight is being loaded. */
  isBusy: boolean;
  /** Whether the list itself shows it. */
  refreshing: boolean;
  /** Whether the tour of the screen ends here. */
  isGuided?: boolean;
  /** Above the rows, and scrolls with them. */
  head?: ReactElement;
}

export function LeaveRows({
  kids,
  leaves: { leaveList, ...query },
  isBusy,
  refreshing,
  isGuided = false,
  head,
}: LeaveRowsProps) {
  const { TourGuideZone } = useLeaveGuide();
  const invalidateLeave = useInvalidateLeave();
  const list = useRef<ListHandle<LeaveRecord>>(null);
  const error = kids.loadingError ?? query.error;
  function reload() {
    kids.reload();
    invalidateLeave();
  }
  return (
    <List
      ref={list}
      ListEmptyComponent={
        <TourGuideZone active={isGuided} id="content">
          <EmptyList isSuccess={!isBusy} />
        </TourGuideZone>
      }
      ListHeaderComponent={head}
      contentContainerStyle={[styles.rows, !head && styles.headless]}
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

const styles = StyleSheet.create({ rows: { paddingBottom: 16 }, headless: { paddingTop: 16 } });
