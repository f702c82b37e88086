import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/Card';
import { CardList, keyExtractor } from '@/components/List';
import { RatioBar } from '@/components/RatioBar';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { isMarked, WarnSign } from '../../../components/KidItem';
import type { BusTypeKeyEnum } from '../../../types';
import type { ByBusInfo } from '../../../useByBusGroups';
import { BusStation } from './BusStation';

interface BusStationListProps {
  haveLeavePermission: boolean;
  busType: BusTypeKeyEnum;
  byBusInfo: ByBusInfo;
  isFetching: boolean;
  onRefresh: () => void;
}

/** The riders of one direction, stop by stop. */
export function BusStationList({
  haveLeavePermission,
  busType,
  byBusInfo: { groups, segmentInfo },
  isFetching,
  onRefresh,
}: BusStationListProps) {
  // Kept here, since the list draws its blocks anew while it scrolls.
  const [folds, setFolds] = useState<Record<number, boolean>>({});
  const hasMark = groups.some(({ kids }) =>
    kids.some(({ remarkSign }) => isMarked({ busType, remarkSign })),
  );
  return (
    <CardList
      contentContainerStyle={styles.list}
      data={groups}
      keyExtractor={({ station }, index) => keyExtractor(index, station.busStationId)}
      ListHeaderComponent={
        <Card style={styles.summary} title={i18nKeys.BUS_LIST_BY_BUS_HEADER}>
          <RatioBar segments={segmentInfo[busType]} unit={i18nKeys.QK_STATISTICS_PERSON} />
          {hasMark && (
            <View style={styles.legend}>
              <WarnSign />
              <Text style={styles.explanation}>{i18nKeys.BUS_WITH_APPLY_TITLE}</Text>
            </View>
          )}
        </Card>
      }
      onRefresh={onRefresh}
      refreshing={isFetching}
      renderItem={({ item }) => {
        const { busStationId } = item.station;
        const fold = folds[busStationId] ?? item.fold;
        return (
          <BusStation
            busType={busType}
            groupDto={{ ...item, fold }}
            haveLeavePermission={haveLeavePermission}
            onToggle={() => setFolds({ ...folds, [busStationId]: !fold })}
          />
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 12 },
  summary: { marginBottom: 8, marginHorizontal: 16 },
  legend: { flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 6 },
  explanation: { flexShrink: 1, color: colors.text.secondary, fontSize: font.size.xs },
});
