import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyList } from '@/components/EmptyList';
import { CardList, type CardListHandle, keyExtractor, type ListQuery } from '@/components/List';
import { SearchBar } from '@/components/SearchBar';
import { useIsWide } from '@/components/useIsWide';
import type { DaycareListItem, DaycareStateSummary } from '../../types';
import type { CheckingStageInfo } from '../../useCheckStage';
import { useDaycareGuide } from '../../useDaycareGuide';
import { DaycareItem } from './DaycareItem';
import { SummaryBar } from './SummaryBar';

interface DaycareListProps {
  daycareList: DaycareListItem[];
  query: ListQuery;
  summaryData?: DaycareStateSummary;
  isSelectedAllClass: boolean;
  disabled: boolean;
  checkingStageInfo: CheckingStageInfo;
  onChangeKeyword: (keyword: string) => void;
  onPress: (kid: DaycareListItem) => void;
  onRefresh: () => unknown;
}

/** The kids below the search and the sums. */
export function DaycareList({
  daycareList,
  query,
  summaryData,
  isSelectedAllClass,
  disabled,
  checkingStageInfo,
  onChangeKeyword,
  onPress,
  onRefresh,
}: DaycareListProps) {
  const { TourGuideZone } = useDaycareGuide();
  const isWide = useIsWide();
  const list = useRef<CardListHandle>(null);
  return (
    <CardList
      ref={list}
      ListEmptyComponent={
        <TourGuideZone id="content">
          <EmptyList isSuccess={!query.isFetching} />
        </TourGuideZone>
      }
      ListHeaderComponent={
        <View style={[styles.head, isWide && styles.beside]}>
          <View style={isWide && styles.half}>
            <TourGuideZone id="search">
              <SearchBar onValueChange={onChangeKeyword} />
            </TourGuideZone>
          </View>
          <View style={isWide && styles.half}>
            <TourGuideZone id="state">
              {summaryData && <SummaryBar summary={summaryData} />}
            </TourGuideZone>
          </View>
        </View>
      }
      data={daycareList}
      keyExtractor={({ classId, id, daycareState, daycareId }, index) =>
        keyExtractor(index, classId, id, daycareState ?? '', daycareId ?? 0)
      }
      onEndReachedThreshold={0.4}
      onRefresh={onRefresh}
      query={query}
      renderItem={({ item, index }) => (
        <TourGuideZone
          active={index === 0}
          id="content"
          moveIntoView={() => list.current?.scrollToOffset({ offset: 0, animated: false })}
          style={styles.card}
        >
          <DaycareItem
            checkingStageInfo={checkingStageInfo}
            disabled={disabled}
            isSelectedAllClass={isSelectedAllClass}
            item={item}
            onPress={onPress}
          />
        </TourGuideZone>
      )}
    />
  );
}

const styles = StyleSheet.create({
  head: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  beside: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1 },
  card: { flexGrow: 1 },
});
