import { ScrollView, StyleSheet } from 'react-native';
import { FailureStrip } from '@/components/LoadState';
import { SafeAreaView } from '@/components/SafeAreaView';
import { RightComponent, ScreenHeader } from '@/components/ScreenHeader';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { RefreshControl } from '@/platform/refresh';
import { BatchPreferenceModal } from '../components/batch/BatchPreferenceModal';
import { DailyPreferenceModal } from '../components/day/DailyPreferenceModal';
import { DeadlineInfo } from '../components/month/DeadlineInfo';
import { SubmitCancelBtn } from '../components/month/SubmitCancelBtn';
import { TeacherShiftPreferenceCalendar } from '../components/month/TeacherShiftPreferenceCalendar';
import { TeacherShiftPreferenceStatus } from '../constants';
import {
  TeacherShiftPreferenceContextProvider,
  useTeacherShiftPreferenceContext,
} from '../context';

function Header() {
  const { isOverDeadline, preferenceStatus, handleBatchInputPress } =
    useTeacherShiftPreferenceContext();
  const isOpen = !isOverDeadline && preferenceStatus !== TeacherShiftPreferenceStatus.Submitted;
  return (
    <ScreenHeader
      rightComponent={
        isOpen && (
          <RightComponent
            onPress={handleBatchInputPress}
            title={i18nKeys.TEACHER_PREFERENCE_BATCH_SETTING}
            titleStyle={styles.batch}
          />
        )
      }
      title={i18nKeys.QK_TEACHER_PREFERENCE}
    />
  );
}

function RefreshableScrollView() {
  const translate = useTranslate();
  const { isLoading, error, handleRefresh } = useTeacherShiftPreferenceContext();
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      refreshControl={
        <RefreshControl
          label={translate(i18nKeys.QK_RELOAD)}
          onRefresh={handleRefresh}
          refreshing={isLoading}
        />
      }
      showsVerticalScrollIndicator={false}
    >
      {error && !isLoading && <FailureStrip error={error} onRetry={handleRefresh} />}
      <DeadlineInfo />
      <TeacherShiftPreferenceCalendar />
    </ScrollView>
  );
}

/** A month of wishes for the teacher's own shifts: filled, changed and handed in until its deadline. */
export const TeacherShiftPreference = () => (
  <TeacherShiftPreferenceContextProvider>
    <SafeAreaView style={styles.screen}>
      <Header />
      <RefreshableScrollView />
      <SubmitCancelBtn />
      <BatchPreferenceModal />
      <DailyPreferenceModal />
    </SafeAreaView>
  </TeacherShiftPreferenceContextProvider>
);

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background.primary },
  batch: { fontSize: font.size.l },
  content: { flexGrow: 1 },
});
