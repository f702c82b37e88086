/*
 * Shows one apply record in tabs: its settings, its applicants and, for an extended day care, a
 * table of who comes. The page of the applicants loads the list and hands it up through setRecord;
 * the title, the third tab and the add button here read that copy. The status filter goes the
 * other way, from the dropdown in the header down to the page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApplyCategoryType } from '@/common/constant';
import { readId } from '@/common/numbers';
import { Dropdown } from '@/components/Dropdown';
import { SafeAreaView } from '@/components/SafeAreaView';
import { HeaderIcon, ScreenHeader } from '@/components/ScreenHeader';
import { type TabRoute, TabView } from '@/components/TabView';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { useApplyPermission } from '../../queries';
import { APPLY_RECORD_SNAP_STATUS_CONFIG, type StatusFilter } from '../../statuses';
import type { ApplySnapListResult } from '../../types';
import { ApplySnapPage } from './applicants/ApplySnapPage';
import { ApplySnapTable } from './ApplySnapTable';
import { ApplyRecordDetail } from './overview/ApplyRecordDetail';

const tabs: TabRoute[] = [
  { key: 'applyRecord', title: i18nKeys.APPLY_RECORD_DETAIL_TITLE },
  { key: 'snapPage', title: i18nKeys.APPLY_RECORD_DETAIL_APPLIER_TITLE },
];
const tableTab = {
  key: 'snapTable',
  title: i18nKeys.APPLY_RECORD_DETAIL_APPLY_SNAP_TABLE_TITLE,
};
/**
 * The index of snapPage in tabs. The first tab shown, the fallback and the header icons rest on
 * it, so it has to follow when the order of tabs changes.
 */
const APPLICANTS = 1;

/** An item on one day: how it is set up, who has applied, and who comes. */
export function ApplyRecord() {
  // Links of other programs bring it, too; a record 0 does not exist.
  const recordId = readId(useRouteParams<'applyRecord'>().recordId) ?? 0;
  const navigation = useNavigation();
  const { canApply } = useApplyPermission();
  const [tabIndex, setTabIndex] = useState(APPLICANTS);
  const [snapStatus, setSnapStatus] = useState<StatusFilter>(APPLY_RECORD_SNAP_STATUS_CONFIG[0]);
  // Undefined until the page of the applicants has reported data, and again whenever it reports
  // none.
  const [record, setRecord] = useState<ApplySnapListResult>();

  const isDaycare = record?.group.applyCategoryType === ApplyCategoryType.ExtendDaycare;
  // With the table there are three routes and index 2 is valid. Without it a tabIndex of 2 shows
  // the applicants, but the state keeps the 2, so the table comes back by itself once the record
  // is there again.
  const routes = isDaycare ? [...tabs, tableTab] : tabs;
  // The last tab goes while the applicants are loaded anew.
  const index = tabIndex < routes.length ? tabIndex : APPLICANTS;

  function addForParents() {
    // The group and the day come from the reported list, so a press before that does nothing.
    if (!record) return;
    const { groupId, usedDay } = record.record;
    navigation.navigate('applySnapProxy', { groupId, recordId, usedDay });
  }
  function renderScene({ route }: { route: TabRoute }) {
    if (route.key === 'applyRecord') return <ApplyRecordDetail recordId={recordId} />;
    if (route.key === 'snapPage') {
      return <ApplySnapPage recordId={recordId} setRecord={setRecord} snapStatus={snapStatus} />;
    }
    // What remains is the table, whose route exists only while a record is there.
    return (
      record && (
        <ApplySnapTable
          // Other times bring another order.
          key={record.group.daycareType}
          applyGroup={record.group}
          recordId={recordId}
        />
      )
    );
  }
  return (
    <SafeAreaView>
      <ScreenHeader
        rightComponent={
          index === APPLICANTS && (
            <View style={styles.icons}>
              {canApply && (
                <HeaderIcon
                  accessibilityLabel={i18nKeys.QK_PROXY_ADD}
                  name="zt-add"
                  onPress={addForParents}
                />
              )}
              <Dropdown
                data={APPLY_RECORD_SNAP_STATUS_CONFIG}
                iconAccessibilityLabel={i18nKeys.QK_FILTER}
                initSelected={snapStatus}
                onItemPress={setSnapStatus}
                type="icon"
              />
            </View>
          )
        }
        title={record?.group.applyCategoryName ?? ''}
      />
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setTabIndex}
        renderScene={renderScene}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ icons: { flexDirection: 'row' } });
