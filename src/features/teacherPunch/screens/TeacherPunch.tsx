import { type ComponentType, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { TabView } from '@/components/TabView';
import { colors } from '@/components/tokens';
import { type TeacherWorksSetting, useTeacherPunchSettingQuery } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { ActiveTabProvider, type TabKey } from '../components/activeTab';
import { RemotePunch } from '../components/PunchPanel';
import { PunchRecord } from '../components/PunchRecord';
import { ScanPunch } from '../components/scan/ScanPunch';

interface Tab {
  key: TabKey;
  title: string;
}

const tabs: Tab[] = [
  { key: 'scanPunch', title: i18nKeys.TEACHER_PUNCH_TAB_SCAN_PUNCH },
  { key: 'remotePunch', title: i18nKeys.TEACHER_PUNCH_TAB_REMOTE_PUNCH },
  { key: 'punchRecord', title: i18nKeys.TEACHER_PUNCH_TAB_PUNCH_RECORD },
];
const scenes: Record<TabKey, ComponentType> = {
  scanPunch: ScanPunch,
  remotePunch: RemotePunch,
  punchRecord: PunchRecord,
};

function isOffered({ key }: Tab, setting: TeacherWorksSetting | undefined): boolean {
  // While nobody knows how the institution punches, every way may be the right one.
  if (!setting || key === 'punchRecord') return true;
  return key === 'scanPunch' && setting.qrCodePunch;
}

/** The time clock on a teacher's own phone. */
export function TeacherPunch() {
  // The tabs read it again after a failure, and must not disappear meanwhile.
  const { data: setting, isFetchedAfterMount } = useTeacherPunchSettingQuery();
  return (
    <SafeAreaView isBottomTabScreen>
      <ScreenHeader title={i18nKeys.QK_TEACHER_PUNCH} />
      {!setting && !isFetchedAfterMount ? (
        <ActivityIndicator color={colors.ui.primary} size="large" style={styles.spinner} />
      ) : (
        <PunchTabs routes={tabs.filter((tab) => isOffered(tab, setting))} />
      )}
    </SafeAreaView>
  );
}

function PunchTabs({ routes }: { routes: Tab[] }) {
  const [chosen, setChosen] = useState<TabKey>();
  // The list may have become shorter.
  const index = Math.max(
    0,
    routes.findIndex(({ key }) => key === chosen),
  );
  if (routes.length === 1) return <PunchRecord />;
  return (
    <ActiveTabProvider tab={routes[index]?.key ?? 'scanPunch'}>
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={(next) => setChosen(routes[next]?.key)}
        renderScene={({ route }) => {
          const Scene = scenes[route.key];
          return <Scene />;
        }}
      />
    </ActiveTabProvider>
  );
}

const styles = StyleSheet.create({ spinner: { marginTop: 60 } });
