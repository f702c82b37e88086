import { StyleSheet, View } from 'react-native';
import { guide } from '@/components/drawings/guide';
import { useIntroGuideOption } from '@/components/TourGuide';
import { useNavigation } from '@/core/navigation';
import { i18nKeys, useTranslate } from '@/i18n';
import { homeGuideOrderOffset, useHomeGuide } from '../useHomeGuide';
import { HeaderButton } from './HeaderButton';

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
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
});
