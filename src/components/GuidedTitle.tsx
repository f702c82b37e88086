import { StyleSheet, View } from 'react-native';
import { CenterComponent } from '@/components/ScreenHeader';
import { GuideButton } from '@/components/TourGuide';

interface GuidedTitleProps {
  /** A text key. */
  title: string;
  onGuidePress: () => void;
}

/** The title of a screen in its header, beside the button that starts its tour. */
export const GuidedTitle = ({ title, onGuidePress }: GuidedTitleProps) => (
  <View style={styles.title}>
    <GuideButton onPress={onGuidePress} />
    <CenterComponent text={title} />
  </View>
);

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
