import { StyleSheet, View } from 'react-native';
import { Link, Text } from '@/components/Text';
import { CurrentConfig } from '@/core/config';
import { i18nKeys } from '@/i18n';

/** Says that the device recognises no speech, and where to read how it learns to. */
export const HelpLinkAltertBody = () => (
  <View style={styles.body}>
    <Text>{i18nKeys.SPEECH_RECOGNITION_SERVICE_FIRST}</Text>
    <Link href={CurrentConfig.SPEECH_INPUT_HELP_URL}>
      {i18nKeys.SPEECH_RECOGNITION_SERVICE_SECOND}
    </Link>
  </View>
);

const styles = StyleSheet.create({ body: { flexDirection: 'row', flexWrap: 'wrap' } });
