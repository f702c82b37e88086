import { Pressable, StyleSheet, View } from 'react-native';
import { Badge } from '@/components/Badge';
import { Icon, type GlyphName } from '@/components/Icon';
import { CenterComponent } from '@/components/ScreenHeader';
import { colors, font } from '@/components/tokens';
import { GuideButton } from '@/components/TourGuide';

interface HeaderTitleProps {
  /** A text key. */
  title: string;
  icon?: GlyphName;
  /** Brings the button of the tour. */
  onGuidePress?: () => void;
  /** What waits for an answer. */
  count?: number;
  /** Leads to where the count comes from. */
  onPress?: () => void;
}

/** The title of a screen in its header, with more than a text. */
export function HeaderTitle({ title, icon, onGuidePress, count, onPress }: HeaderTitleProps) {
  const content = (
    <>
      {icon && <Icon color={colors.icon.inverse} name={icon} size={font.size.xl} />}
      <CenterComponent style={styles.text} text={title} />
      <Badge value={count} />
    </>
  );
  return (
    <View style={styles.row}>
      {onGuidePress && <GuideButton onPress={onGuidePress} />}
      {onPress ? (
        <Pressable
          accessibilityRole="button"
          onPress={onPress}
          style={({ pressed }) => [styles.row, styles.button, pressed && styles.pressed]}
        >
          {content}
        </Pressable>
      ) : (
        content
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 7, maxWidth: '100%' },
  button: { flexShrink: 1, minHeight: 44 },
  text: { flexShrink: 1 },
  pressed: { opacity: 0.8 },
});
