import { StyleSheet } from 'react-native';
import { EmptyListLegacy } from '@/components/EmptyList';
import { CardList } from '@/components/List';
import { Failure } from '@/components/LoadState';
import { KidItem } from '../../../components/KidItem';
import { BusTypeKeyEnum, type ByBusKid } from '../../../types';
import { hasLeave } from './hasLeave';
import { KidSummary } from './KidSummary';

interface KidListProps {
  isFetching: boolean;
  error?: Error | null;
  locatingDirection?: BusTypeKeyEnum;
  kidList?: readonly ByBusKid[];
  stationName?: string;
  onRefresh: () => void;
}

const none: [] = [];

export const KidList = ({
  isFetching,
  error,
  locatingDirection = BusTypeKeyEnum.GoSchool,
  kidList = none,
  stationName,
  onRefresh,
}: KidListProps) => (
  <CardList
    contentContainerStyle={styles.list}
    data={[...kidList.filter(hasLeave), ...kidList.filter((kid) => !hasLeave(kid))]}
    keyExtractor={({ kidId }) => String(kidId)}
    ListEmptyComponent={
      error ? (
        <Failure error={error} onRetry={onRefresh} />
      ) : (
        <EmptyListLegacy isLoading={isFetching} />
      )
    }
    ListHeaderComponent={<KidSummary kidList={kidList} stationName={stationName} />}
    onRefresh={onRefresh}
    refreshing={isFetching}
    renderItem={({ item }) => (
      <KidItem busType={locatingDirection} kid={item} showGotoLeaveDetailIcon={false} />
    )}
  />
);

const styles = StyleSheet.create({
  list: { paddingTop: 10 },
});
