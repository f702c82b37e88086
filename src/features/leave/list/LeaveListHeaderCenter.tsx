import { HeaderTitle } from '@/components/HeaderTitle';
import { useHomeUnhandledDataCountQuery } from '@/core/unread';
import { useLeaveGuide } from '../useLeaveGuide';

interface LeaveListHeaderCenterProps {
  /** A text key. */
  title: string;
  hasGuide?: boolean;
  onBadgePress: () => void;
  /** While nothing waits, a press counts for nothing. */
  triggerBadgePressOnlyHasBadge?: boolean;
}

/** The title of a leave list, with the number of all leave contacts that wait. */
export function LeaveListHeaderCenter({
  title,
  hasGuide = false,
  onBadgePress,
  triggerBadgePressOnlyHasBadge = false,
}: LeaveListHeaderCenterProps) {
  const { start } = useLeaveGuide();
  const { cocCount } = useHomeUnhandledDataCountQuery();
  const total = cocCount?.all.leaveCount;
  return (
    <HeaderTitle
      count={total}
      onGuidePress={hasGuide ? start : undefined}
      onPress={() => {
        if (total || !triggerBadgePressOnlyHasBadge) onBadgePress();
      }}
      title={title}
    />
  );
}
