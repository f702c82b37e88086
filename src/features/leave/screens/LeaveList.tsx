import { useRef, useState } from 'react';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import {
  type SelectedCoc,
  SingleClassSelector,
  type SingleClassSelectorHandle,
} from '@/components/selectors/ClassSelector';
import { useNotificationReceived } from '@/core/push';
import { i18nKeys } from '@/i18n';
import { FloatingSpinner } from '../components/FloatingSpinner';
import { HeaderRight } from '../components/HeaderRight';
import { LeaveListHeaderCenter } from '../components/LeaveListHeaderCenter';
import { LeaveRows } from '../components/LeaveRows';
import { ListHeader } from '../components/ListHeader';
import { useInvalidateLeave } from '../mutations';
import { useCocBadge, useKidsInfo, useLeaveList } from '../queries';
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
  const isBusy = kids.isLoading || badge.isLoading || leaves.isFetching || isFlagLoading;

  const invalidateLeave = useInvalidateLeave();
  useNotificationReceived(({ category, tag }) => {
    if (category === 'daily' && tag === 'leave') invalidateLeave();
  });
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
      {isBusy && <FloatingSpinner />}
      <LeaveRows
        head={
          <ListHeader
            kidIds={kids.kidIds}
            leaves={leaves.leaveList}
            onLoadingChange={setIsFlagLoading}
            onSelectedDateChange={setSelectedDate}
            selectedDate={selectedDate}
          />
        }
        isBusy={isBusy}
        isGuided
        kids={kids}
        leaves={leaves}
        refreshing={false}
      />
    </SafeAreaView>
  );
}
