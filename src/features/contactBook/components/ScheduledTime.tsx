import { StyleSheet } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

/** When a draft will publish itself, as "HH:mm". */
export const ScheduledTime = ({ time }: { time: string }) => (
  <Text style={styles.time} suffix={`  ${time}`}>
    {i18nKeys.CONTACT_BOOK_SCHEDULE_TIME_TIPS}
  </Text>
);

const styles = StyleSheet.create({ time: { color: colors.text.error, fontSize: font.size.s } });
