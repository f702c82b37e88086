/*
 * Pairs a switch for scheduled publishing with the row for its time, under a line of advice. Both
 * values belong to the parent, and changes are passed straight up.
 */
import { StyleSheet, View } from 'react-native';
import { SwitchRow } from '@/components/Card';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { Card } from '../record/Card';
import { PublicTimeItem } from './PublicTimeItem';

interface SchedulePublicProps {
  isSchedulePublic: boolean;
  onIsSchedulePublicChange: (isSchedulePublic: boolean) => void;
  /**
   * Needed even while the switch is off. The time row is unmounted then, but the chosen time lives
   * in the parent, so switching off and on does not lose it here.
   */
  publicTime: Date;
  onPublicTimeChange: (publicTime: Date) => void;
}

/** Whether the record publishes itself, and when. */
export function SchedulePublic({
  isSchedulePublic,
  onIsSchedulePublicChange,
  publicTime,
  onPublicTimeChange,
}: SchedulePublicProps) {
  return (
    <View style={styles.block}>
      <Text style={styles.tips}>{i18nKeys.CONTACT_BOOK_SCHEDULE_PUBLIC_TIPS}</Text>
      <Card>
        <SwitchRow
          label={i18nKeys.CONTACT_BOOK_SCHEDULE_PUBLIC}
          onChange={onIsSchedulePublicChange}
          value={isSchedulePublic}
        />
        {isSchedulePublic && (
          <PublicTimeItem onChange={onPublicTimeChange} publicTime={publicTime} />
        )}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  tips: { color: colors.text.error, fontSize: font.size.s, lineHeight: font.size.s * 1.6 },
});
