import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { TeacherApplyAdmitStatus } from '@/common/constant';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { TabView } from '@/components/TabView';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { TabScreen } from '../components/TabScreen';
import { useAutoRefreshViaFcm } from '../queries';

const PendingTab = () => <TabScreen applyStatus={TeacherApplyAdmitStatus.Pending} />;
const ApprovedTab = () => <TabScreen applyStatus={TeacherApplyAdmitStatus.Approved} />;
const RejectedTab = () => <TabScreen applyStatus={TeacherApplyAdmitStatus.Rejected} />;

const routes = [
  { key: 'pending', title: i18nKeys.TEACHER_APPLY_MANAGE_TAB_PENDING, Scene: PendingTab },
  { key: 'approved', title: i18nKeys.TEACHER_APPLY_MANAGE_TAB_APPROVED, Scene: ApprovedTab },
  { key: 'rejected', title: i18nKeys.TEACHER_APPLY_MANAGE_TAB_REJECTED, Scene: RejectedTab },
];

/** The staff's applications, for whoever decides them. */
export function TeacherApplyManage() {
  const [index, setIndex] = useState(0);
  useAutoRefreshViaFcm();
  return (
    <SafeAreaView isBottomTabScreen style={styles.screen}>
      <ScreenHeader title={i18nKeys.QK_TEACHER_APPLY_MANAGE} />
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route: { Scene } }) => <Scene />}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: colors.background.secondary } });
