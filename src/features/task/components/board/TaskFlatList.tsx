import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyList } from '@/components/EmptyList';
import { CardList, type CardListHandle, keyExtractor } from '@/components/List';
import { useInvalidateTaskListQueries } from '../../cache';
import { type TaskListFilter, useTaskList } from '../../queries';
import type { TaskTab } from '../../tabs';
import { TaskType } from '../../types';
import { useTaskGuide } from '../../useTaskGuide';
import { TaskCard } from './TaskCard';

interface TaskFlatListProps extends Pick<
  TaskListFilter,
  'keyword' | 'fromId' | 'doneStatus' | 'readStatus'
> {
  /** Whether its tab is the one in sight. */
  isFocus?: boolean;
  currentTab: TaskTab;
}

export function TaskFlatList({ isFocus = false, currentTab, ...filter }: TaskFlatListProps) {
  const taskType = currentTab === 'out' ? TaskType.Out : TaskType.In;
  const isFavorite = currentTab === 'favorite' || undefined;
  const query = useTaskList({ taskType, isFavorite, ...filter });
  const invalidateLists = useInvalidateTaskListQueries();
  const { TourGuideZone } = useTaskGuide();
  const list = useRef<CardListHandle>(null);

  // Stars are set in the other lists, too.
  const isFavoriteShown = isFocus && currentTab === 'favorite';
  const reload = useEffectEvent(() => void query.refetch({ cancelRefetch: false }));
  useEffect(() => {
    if (isFavoriteShown) reload();
  }, [isFavoriteShown]);

  return (
    <CardList
      ref={list}
      ListEmptyComponent={
        <TourGuideZone active={isFocus} id="taskData">
          <EmptyList isSuccess />
        </TourGuideZone>
      }
      contentContainerStyle={styles.rows}
      data={query.data}
      keyExtractor={({ _id }, index) => keyExtractor(index, _id)}
      onEndReachedThreshold={0.4}
      onRefresh={filter.keyword ? null : invalidateLists}
      query={query}
      renderItem={({ item, index }) => (
        <TourGuideZone
          active={isFocus && index === 0}
          id="taskData"
          listRef={list}
          style={styles.card}
        >
          <TaskCard isLoading={query.isFetching} task={item} taskType={taskType} />
        </TourGuideZone>
      )}
    />
  );
}

const styles = StyleSheet.create({
  // The button over the list must not cover the last card.
  rows: { paddingTop: 12, paddingBottom: 70 },
  card: { flexGrow: 1 },
});
