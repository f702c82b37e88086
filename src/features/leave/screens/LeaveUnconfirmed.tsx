import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import {
  type SelectedCoc,
  SingleClassSelector,
  type SingleClassSelectorHandle,
} from '@/components/selectors/ClassSelector';
import { LeaveStatus } from '@/core/records/leave';
import { i18nKeys } from '@/i18n';
import { AgreeAllButton } from '../components/AgreeAllButton';
import { LeaveListHeaderCenter } from '../components/LeaveListHeaderCenter';
import { LeaveRows } from '../components/LeaveRows';
import { LeaveStatistic } from '../components/LeaveStatistic';
import { useCocBadge, useKidsInfo, useLeaveList } from '../queries';

/** The leave contacts that nobody has confirmed, whatever their days. */
export function LeaveUnconfirmed() {
  const selector = useRef<SingleClassSelectorHandle>(null);
  const [selectedCoc, setSelectedCoc] = useState<SelectedCoc>();
  const badge = useCocBadge();
  const kids = useKidsInfo(selectedCoc);
  const leaves = useLeaveList({ kidIds: kids.kidIds, leaveStatus: LeaveStatus.unConfirmed });
  const { leaveList } = leaves;
  const isBusy = !selectedCoc || kids.isLoading || badge.isLoading || leaves.isFetching;
  return (
    <SafeAreaView>
      <ScreenHeader
        centerComponent={
          <LeaveListHeaderCenter
            onBadgePress={() => selector.current?.show()}
            title={i18nKeys.LEAVE_TITLE_UNCONFIRMED}
            triggerBadgePressOnlyHasBadge
          />
        }
        rightComponent={<AgreeAllButton disabled={leaveList.length === 0} kids={kids.kids} />}
      />
      <SingleClassSelector ref={selector} cocBadge={badge.cocBadge} onOk={setSelectedCoc} />
      <LeaveRows
        ListHeaderComponent={
          kids.loadingError || leaves.isLoadingError ? undefined : (
            <View style={styles.count}>
              <LeaveStatistic
                countPrefix={i18nKeys.LEAVE_UNCONFIRMED_COUNT}
                leaveList={leaveList}
                total={leaveList.length}
              />
            </View>
          )
        }
        isBusy={isBusy}
        kids={kids}
        leaves={leaves}
        refreshing={isBusy}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ count: { paddingHorizontal: 16 } });
