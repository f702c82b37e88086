import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Functionality } from '@/common/constant';
import { Calendar } from '@/components/calendar';
import { Card } from '@/components/Card';
import { Dropdown } from '@/components/Dropdown';
import { CardList, keyExtractor } from '@/components/List';
import { RatioBar } from '@/components/RatioBar';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { type SelectedCoc, SingleClassSelector } from '@/components/selectors/ClassSelector';
import { colors, Layout, Z_INDEX } from '@/components/tokens';
import {
  useContextQuery,
  useDateRange,
  useFuncPermission,
  useInitDateByWorkYear,
} from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { organizeRatioData } from '../bands';
import { HealthCard } from '../components/HealthCard';
import { healthStateData } from '../filters';
import { useHealthOptionMap, useHealthRecordList } from '../queries';
import { HealthStateFilterEnum } from '../types';

/** The filters have long names. */
const SIDE_WIDTH = Layout.isSmallDevice ? 115 : 135;

function useCanGoLeaveDetail() {
  const [mayRead = false] = useFuncPermission([Functionality.欠席連絡]);
  const { data } = useContextQuery(({ allowStatusSetting }) => allowStatusSetting.allowLeave === 1);
  return mayRead && (data ?? false);
}

/** How the kids are on a day: temperatures, symptoms, who swims and who is absent. */
export function Health() {
  const initDate = useInitDateByWorkYear();
  const { minDate, maxDate } = useDateRange(initDate);
  const [day, setDay] = useState(initDate);
  const [filter, setFilter] = useState<HealthStateFilterEnum>(HealthStateFilterEnum.All);
  const [selectedCoc, setSelectedCoc] = useState<SelectedCoc>();
  const canGoLeaveDetail = useCanGoLeaveDetail();
  const setting = useHealthOptionMap(day);
  const records = useHealthRecordList(filter, day, selectedCoc, setting.result);
  const rows = records.result ?? [];

  function retry() {
    if (setting.isError) void setting.refetch();
    if (records.isError) void records.refetch();
  }
  return (
    <SafeAreaView style={styles.screen}>
      <ScreenHeader
        rightComponent={
          <Dropdown
            btnContainerStyle={{ maxWidth: SIDE_WIDTH }}
            data={healthStateData}
            onItemPress={({ value }) => setFilter(value)}
          />
        }
        sideWidth={SIDE_WIDTH}
        title={i18nKeys.QK_HEALTH}
      />
      <SingleClassSelector
        allText="全員（すべてのクラス）"
        containerStyle={styles.selector}
        onOk={setSelectedCoc}
      />
      <Calendar
        containerStyle={styles.calendar}
        initDate={initDate}
        maxDate={maxDate}
        minDate={minDate}
        mode="week"
        onSelectedDateChange={setDay}
      />
      <CardList
        ListHeaderComponent={
          rows.length > 0 ? (
            <Card style={styles.statistics} title={i18nKeys.HEALTH_STATISTICS_TITLE}>
              <RatioBar segments={organizeRatioData(rows)} unit={i18nKeys.QK_STATISTICS_PERSON} />
            </Card>
          ) : undefined
        }
        contentContainerStyle={styles.rows}
        data={rows}
        keyExtractor={({ kidId }, index) => keyExtractor(index, kidId)}
        // Pulling asks for the kids alone; the button after a failure for whatever is missing.
        onRefresh={records.refetch}
        query={{
          ...records,
          isError: setting.isError || records.isError,
          error: setting.error ?? records.error,
          refetch: retry,
        }}
        refreshing={setting.isFetching || records.isFetching}
        renderItem={({ item }) => (
          <HealthCard
            canGoLeaveDetail={canGoLeaveDetail}
            row={item}
            showSwimPool={setting.showSwimPool}
          />
        )}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background.secondary },
  selector: { backgroundColor: colors.background.primary },
  calendar: { zIndex: Z_INDEX.calendarWeek, backgroundColor: colors.background.primary },
  rows: { paddingTop: 12 },
  statistics: { marginHorizontal: 16, marginBottom: 12 },
});
