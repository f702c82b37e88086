import { Pressable, StyleSheet, View } from 'react-native';
import type { Drawing } from '@/components/drawings';
import { guide } from '@/components/drawings/guide';
import { useIntroGuideOption } from '@/components/TourGuide';
import { useNavigation } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';
import { homeGuideOrderOffset, useHomeGuide } from '../useHomeGuide';

interface HeaderButtonProps {
  Picture: Drawing;
  label: string;
  onPress: () => void;
}

const HeaderButton = ({ Picture, label, onPress }: HeaderButtonProps) => (
  <Pressable
    accessibilityLabel={label}
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Picture width={22} height={22} />
  </Pressable>
);

export function HeaderRight() {
  const translate = useTranslate();
  const navigation = useNavigation();
  const hasGuide = useIntroGuideOption();
  const { TourGuideZone, start } = useHomeGuide();
  return (
    <View style={styles.row}>
      {hasGuide && (
        // The tour begins and ends here.
        <TourGuideZone name="start" index={homeGuideOrderOffset.start} maskOffset={0}>
          <TourGuideZone name="end" index={homeGuideOrderOffset.end} maskOffset={0}>
            <HeaderButton Picture={guide.guide} label="home_guide" onPress={start} />
          </TourGuideZone>
        </TourGuideZone>
      )}
      <HeaderButton
        Picture={guide.help}
        label={translate(i18nKeys.USER_HELP)}
        onPress={() => navigation.navigate('qa')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
});
