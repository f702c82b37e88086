import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { getLeaveContentTextMessageKey, type LeaveRecord } from '@/core/records/leave';
import { formatBracketText } from '@/core/texts';

/** Whose leave contact it is, and of which kind. */
export function LeaveItemTitle({ leave }: { leave: LeaveRecord }) {
  const places = [leave.class, leave.course?.replaceAll(',', '、')].filter(Boolean).join('、');
  return (
    <View style={styles.title}>
      {!!leave.furiGana && (
        <Text numberOfLines={1} variant="note">
          {leave.furiGana}
        </Text>
      )}
      <Text numberOfLines={1} variant="title">
        {leave.kidName + formatBracketText(leave.kidNickName)}
      </Text>
      <View style={styles.line}>
        <Text style={styles.kind} variant="row">
          {getLeaveContentTextMessageKey(leave.content)}
        </Text>
        <Text numberOfLines={1} style={styles.places}>
          {places}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { gap: 2 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  kind: { flexShrink: 0 },
  places: { flexShrink: 1, color: colors.text.secondary },
});
