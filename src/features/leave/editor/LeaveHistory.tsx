import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { groupBy } from '@/common/collections';
import { dateFormat } from '@/common/dates';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import type { LeaveHistoryEntry } from '@/core/records/leave';
import { formatBracketText } from '@/core/texts';
import { useTranslate } from '@/i18n';
import { getHistoryAction } from '../leaveTexts';

function getActor({ actionUser, actionTeacherName }: LeaveHistoryEntry): string {
  if (!actionUser) return actionTeacherName ?? '';
  return actionTeacherName ? actionTeacherName + formatBracketText(actionUser) : actionUser;
}

/** What has happened to a leave contact, day by day. */
export function LeaveHistory({ historyList }: { historyList: readonly LeaveHistoryEntry[] }) {
  const translate = useTranslate();
  const days = groupBy(historyList, ({ actionTime }) => dateFormat(actionTime, 'yyyy/MM/dd'));
  return (
    <View style={styles.history}>
      <View style={styles.thread} />
      {Object.entries(days)
        .sort(([a], [b]) => (a < b ? -1 : 1))
        .map(([day, entries]) => (
          <View key={day} style={styles.group}>
            <Text style={styles.day}>{day}</Text>
            {entries.map((entry, index) => (
              <View key={index} style={styles.entry}>
                <Text style={styles.time}>{dateFormat(entry.actionTime, 'HH:mm')}</Text>
                <Image
                  aria-hidden
                  source={require('~assets/img/calendar/calendar.png')}
                  style={styles.picture}
                />
                <Text style={styles.text}>
                  <Text style={styles.actor}>{getActor(entry)}</Text>{' '}
                  {translate(getHistoryAction(entry.action))}
                </Text>
              </View>
            ))}
          </View>
        ))}
    </View>
  );
}

const TIME = 40;
const PICTURE = 22;
const GAP = 10;

const styles = StyleSheet.create({
  history: { gap: 12, minHeight: 24, paddingVertical: 8, paddingHorizontal: 4 },
  thread: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 4 + TIME + GAP + PICTURE / 2 - 1,
    width: 2,
    backgroundColor: colors.line.primary,
  },
  group: { gap: 12 },
  day: {
    alignSelf: 'center',
    paddingHorizontal: 12,
    borderRadius: 11,
    color: colors.text.secondary,
    backgroundColor: colors.background.lightGrey,
    fontSize: font.size.s,
    lineHeight: 22,
    overflow: 'hidden',
  },
  entry: { flexDirection: 'row', gap: GAP },
  time: { width: TIME, color: colors.text.third, lineHeight: PICTURE, textAlign: 'right' },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  text: { flex: 1, lineHeight: PICTURE },
  actor: { fontWeight: font.weight.bold },
});
