import { Pressable, StyleSheet, View } from 'react-native';
import { Badge } from '@/components/Badge';
import { CenterComponent } from '@/components/ScreenHeader';
import { GuideButton } from '@/components/TourGuide';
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
    <View style={styles.center}>
      {hasGuide && <GuideButton onPress={start} />}
      <Pressable
        accessibilityRole="button"
        onPress={() => {
          if (total || !triggerBadgePressOnlyHasBadge) onBadgePress();
        }}
        style={({ pressed }) => [styles.title, pressed && styles.pressed]}
      >
        <CenterComponent style={styles.text} text={title} />
        <Badge value={total} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  center: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 6, minHeight: 44 },
  text: { flexShrink: 1 },
  pressed: { opacity: 0.8 },
});
