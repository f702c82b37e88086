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
import { AgreeAllButton } from '../list/AgreeAllButton';
import { LeaveListHeaderCenter } from '../list/LeaveListHeaderCenter';
import { LeaveRows } from '../list/LeaveRows';
import { LeaveStatistic } from '../list/LeaveStatistic';
import { getCounted, useCocBadge, useKidsInfo, useLeaveList } from '../queries';

/** The leave contacts that nobody has confirmed, whatever their days. */
export function LeaveUnconfirmed() {
  const selector = useRef<SingleClassSelectorHandle>(null);
  const [selectedCoc, setSelectedCoc] = useState<SelectedCoc>();
  const badge = useCocBadge();
  const kids = useKidsInfo(selectedCoc);
  const leaves = useLeaveList({ kidIds: kids.kidIds, leaveStatus: LeaveStatus.unConfirmed });
  const counted = selectedCoc && getCounted(kids, leaves);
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
        rightComponent={<AgreeAllButton kids={kids.kids} leaves={leaves.leaveList} />}
      />
      <SingleClassSelector ref={selector} cocBadge={badge.cocBadge} onOk={setSelectedCoc} />
      <LeaveRows
        ListHeaderComponent={
          counted && (
            <View style={styles.count}>
              <LeaveStatistic
                countPrefix={i18nKeys.LEAVE_UNCONFIRMED_COUNT}
                leaveList={counted}
                total={counted.length}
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
