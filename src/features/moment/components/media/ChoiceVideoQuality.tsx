/*
 * Shows a row with a label and a picker for the video quality. The value is held by the parent,
 * which hears of a choice through onChangeQuality and passes it back as videoQuality.
 */
import { StyleSheet, View } from 'react-native';
import { Picker } from '@/components/pickers/Picker';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { VIDEO_QUALITY_FILTER_ITEMS } from '../../constants';
import type { VideoQuality } from '../../types';

interface ChoiceVideoQualityProps {
  videoQuality: VideoQuality;
  onChangeQuality: (quality: VideoQuality) => void;
}

export const ChoiceVideoQuality = ({ videoQuality, onChangeQuality }: ChoiceVideoQualityProps) => (
  <View style={styles.row}>
    <Text>{i18nKeys.MOMENT_VIDEO_QUALITY}</Text>
    <Picker
      containerStyle={styles.picker}
      labelStyle={styles.value}
      onOk={(quality) => {
        // If the picker confirms with undefined, the parent is not called and the quality stays as
        // it was. Comparing with undefined, instead of testing for truth, would let a quality of 0
        // through.
        if (quality !== undefined) onChangeQuality(quality);
      }}
      options={VIDEO_QUALITY_FILTER_ITEMS}
      selectedValue={videoQuality}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 40,
    paddingHorizontal: 15,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.line.secondary,
    backgroundColor: colors.background.primary,
  },
  picker: { width: 160, height: '100%' },
  value: { paddingRight: 8, textAlign: 'right' },
});
