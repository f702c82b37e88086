import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FloatingSpinner } from '@/components/FloatingSpinner';
import { usePreload } from '@/components/lazyScreen';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import {
  type SelectedCoc,
  SingleClassSelector,
  type SingleClassSelectorHandle,
} from '@/components/selectors/ClassSelector';
import { useIsWide } from '@/components/useIsWide';
import { useOrientationChange } from '@/core/hooks';
import { useNotificationReceived } from '@/core/push';
import { i18nKeys } from '@/i18n';
import { HeaderRight } from '../components/HeaderRight';
import { LeaveListHeaderCenter } from '../components/LeaveListHeaderCenter';
import { LeaveRows } from '../components/LeaveRows';
import { ListHeader } from '../components/ListHeader';
import { useInvalidateLeave } from '../mutations';
import { useCocBadge, useKidsInfo, useLeaveList } from '../queries';
import { LeaveUpsert } from '../routes';
import { useLeaveGuide } from '../useLeaveGuide';

/** The leave contacts of a day. */
export function LeaveList() {
  const selector = useRef<SingleClassSelectorHandle>(null);
  const [selectedDate, setSelectedDate] = useState(() => new Date());
  const [selectedCoc, setSelectedCoc] = useState<SelectedCoc>();
  const [isFlagLoading, setIsFlagLoading] = useState(false);
  const { TourGuideZone } = useLeaveGuide();
  const badge = useCocBadge();
  const kids = useKidsInfo(selectedCoc);
  const leaves = useLeaveList({
    kidIds: kids.kidIds,
    date: selectedDate,
    sort: { property: 'sendTime', value: 'desc' },
  });
  const isBusy =
    !selectedCoc || kids.isLoading || badge.isLoading || leaves.isFetching || isFlagLoading;

  const invalidateLeave = useInvalidateLeave();
  useNotificationReceived(({ category, tag }) => {
    if (category === 'daily' && tag === 'leave') invalidateLeave();
  });
  usePreload(LeaveUpsert);

  const isWide = useIsWide();
  const window = useOrientationChange();
  const headWidth = isWide ? window.width / 2 - (3 * MARGIN) / 2 : undefined;
  const head = (
    <ListHeader
      kidIds={kids.kidIds}
      leaves={kids.loadingError || leaves.isLoadingError ? undefined : leaves.leaveList}
      onLoadingChange={setIsFlagLoading}
      onSelectedDateChange={setSelectedDate}
      selectedDate={selectedDate}
      width={headWidth}
    />
  );
  return (
    <SafeAreaView>
      <ScreenHeader
        centerComponent={
          <LeaveListHeaderCenter
            hasGuide
            onBadgePress={() => selector.current?.show()}
            title={i18nKeys.QK_LEAVE}
          />
        }
        rightComponent={<HeaderRight selectedDate={selectedDate} />}
      />
      <TourGuideZone id="class">
        <SingleClassSelector ref={selector} cocBadge={badge.cocBadge} onOk={setSelectedCoc} />
      </TourGuideZone>
      <View style={isWide ? styles.columns : styles.fill}>
        {isBusy && <FloatingSpinner top={-26} />}
        {isWide && (
          <ScrollView
            contentContainerStyle={styles.side}
            showsVerticalScrollIndicator={false}
            style={[styles.head, { width: headWidth }]}
          >
            {head}
          </ScrollView>
        )}
        <View style={styles.fill}>
          <LeaveRows
            head={isWide ? undefined : head}
            isBusy={isBusy}
            isGuided
            kids={kids}
            leaves={leaves}
            refreshing={false}
          />
        </View>
      </View>
    </SafeAreaView>
  );
}

const MARGIN = 16;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // The rows bring the rest of their margins.
  columns: { flex: 1, flexDirection: 'row', gap: 4, paddingRight: 4 },
  head: { flexGrow: 0, flexShrink: 0, marginLeft: MARGIN },
  side: { paddingTop: MARGIN },
});
