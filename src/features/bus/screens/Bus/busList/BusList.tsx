import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BusLimit } from '@/common/constant/buses';
import { Calendar } from '@/components/calendar';
import { EmptyListLegacy } from '@/components/EmptyList';
import { Failure, Loading } from '@/components/LoadState';
import { TabView } from '@/components/TabView';
import { colors, Z_INDEX } from '@/components/tokens';
import { queryClient, queryKeys } from '@/core/query';
import { useDateRange, useInitDateByWorkYear } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { BusSelector } from '../../../components/BusSelector';
import { useBusQuery, useLocationSetting } from '../../../queries';
import { BusTypeKeyEnum, type SchoolBus } from '../../../types';
import { useByBusGroups } from '../../../useByBusGroups';
import { BusStationList } from './BusStationList';

const directions = [
  {
    key: BusTypeKeyEnum.GoSchool,
    title: i18nKeys.BUS_LIST_TAB_GO_SCHOOL,
    limits: [BusLimit.GoAndLeave, BusLimit.Go],
  },
  {
    key: BusTypeKeyEnum.GoHome,
    title: i18nKeys.BUS_LIST_TAB_GO_HOME,
    limits: [BusLimit.GoAndLeave, BusLimit.Leave],
  },
];

const getDirections = (limit: number = BusLimit.GoAndLeave) =>
  directions.filter(({ limits }) => limits.some((it) => it === limit));

/** Who rides which bus on a day. */
export function BusList() {
  const initDate = useInitDateByWorkYear();
  const { minDate, maxDate } = useDateRange(initDate);
  const [date, setDate] = useState(initDate);
  const buses = useBusQuery();
  const [bus, setBus] = useState<SchoolBus>();
  const [index, setIndex] = useState(0);
  const { isFetchingSetting, locationSetting } = useLocationSetting();
  // It says how riders are found: without it they would be asked for twice.
  const isSettingMissing = isFetchingSetting && !locationSetting;
  const { haveLeavePermission, byBusInfo, isFetching, error, onRefresh } = useByBusGroups({
    busId: isSettingMissing ? undefined : bus?.id,
    date,
    byBusCheckMode: locationSetting?.byBusCheckMode,
  });
  const routes = getDirections(bus?.busLimit);
  if (routes.length === 1 && index !== 0) setIndex(0);

  function refresh() {
    if (buses.isLoadingError) void buses.refetch();
    else onRefresh();
    void queryClient.invalidateQueries({ queryKey: queryKeys.bus.localizableBusList.toKey() });
  }
  function drawBody() {
    if (isFetching || buses.isLoading || isSettingMissing) return <Loading />;
    if (byBusInfo.groups.length === 0) {
      const failed = buses.isLoadingError ? buses.error : error;
      return failed ? <Failure error={failed} onRetry={refresh} /> : <EmptyListLegacy />;
    }
    return (
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route }) => (
          <BusStationList
            busType={route.key}
            byBusInfo={byBusInfo}
            haveLeavePermission={haveLeavePermission}
            isFetching={isFetchingSetting}
            onRefresh={refresh}
          />
        )}
      />
    );
  }
  return (
    <View style={styles.tab}>
      <BusSelector containerStyle={styles.selector} onOk={setBus} />
      <Calendar
        containerStyle={styles.calendar}
        headerLabelFormatter={i18nKeys.QK_CULTURE_DATE_FORMAT_Y_M}
        initDate={initDate}
        maxDate={maxDate}
        minDate={minDate}
        mode="week"
        onSelectedDateChange={setDate}
      />
      {drawBody()}
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1, backgroundColor: colors.background.secondary },
  selector: { borderLeftWidth: 0, borderRightWidth: 0 },
  calendar: { zIndex: Z_INDEX.calendarWeek, backgroundColor: colors.background.primary },
});
