import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { TabView } from '@/components/TabView';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { WorkCalendar } from '../components/calendar/WorkCalendar';
import { WorkList } from '../components/list/WorkList';
import { useAutoRefreshViaFcm } from '../queries';
import { useAutoClearMonthDate } from '../useMonthDate';

const routes = [
  { key: 'calendar', title: i18nKeys.TEACHER_ATTENDANCE_TAB_CALENDAR },
  { key: 'list', title: i18nKeys.TEACHER_ATTENDANCE_TAB_LIST },
];

/** The staff member's own month of shifts, punches and applications. */
export function TeacherAttendance() {
  const [index, setIndex] = useState(0);
  useAutoRefreshViaFcm();
  useAutoClearMonthDate();
  return (
    <SafeAreaView isBottomTabScreen style={styles.screen}>
      <ScreenHeader title={i18nKeys.QK_TEACHER_ATTENDANCE} />
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route }) => (route.key === 'list' ? <WorkList /> : <WorkCalendar />)}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: colors.background.secondary } });
