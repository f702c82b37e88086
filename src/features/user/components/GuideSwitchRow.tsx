import { StyleSheet, View } from 'react-native';
import { guide } from '@/components/drawings/guide';
import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import { useIntroGuideOption } from '@/components/TourGuide';
import { introGuideSlice, useDispatch } from '@/core/store';
import { i18nKeys, useTranslate } from '@/i18n';
import { MenuItem } from './MenuItem';

const { USER_INTRO_GUIDE_SETTING_FIRST: before, USER_INTRO_GUIDE_SETTING_SECOND: after } = i18nKeys;

/** Its text shows the button that the switch brings and takes. */
export function GuideSwitchRow() {
  const translate = useTranslate();
  const dispatch = useDispatch();
  return (
    <MenuItem
      icon="setting"
      isLast
      centerComponent={
        <View style={styles.sentence}>
          <Text variant="row">{before}</Text>
          {guide.guide({ width: 30, height: 30 })}
          <Text variant="row">{after}</Text>
        </View>
      }
      rightComponent={
        <Switch
          accessibilityLabel={`${translate(before)} ${translate(after)}`}
          value={useIntroGuideOption()}
          onValueChange={(isOn) => dispatch(introGuideSlice.actions.set(isOn))}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  sentence: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
});
