import { Pressable, StyleSheet, View } from 'react-native';
import { Badge } from '@/components/Badge';
import { CenterComponent } from '@/components/ScreenHeader';
import { GuideButton } from '@/components/TourGuide';

interface CountedTitleProps {
  /** A text key. */
  title: string;
  /** What waits for an answer. */
  count?: number;
  onPress: () => void;
  /** Brings the button of the tour. */
  onGuidePress?: () => void;
}

/** The title of a screen in its header, with a count; a press on it leads to where the count comes from. */
export const CountedTitle = ({ title, count, onPress, onGuidePress }: CountedTitleProps) => (
  <View style={styles.center}>
    {onGuidePress && <GuideButton onPress={onGuidePress} />}
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.title, pressed && styles.pressed]}
    >
      <CenterComponent style={styles.text} text={title} />
      <Badge value={count} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  center: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  title: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 6, minHeight: 44 },
  text: { flexShrink: 1 },
  pressed: { opacity: 0.8 },
});
