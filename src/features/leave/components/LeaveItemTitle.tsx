import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { getLeaveContentTextMessageKey, type LeaveRecord } from '@/core/records/leave';
import { KidNameAndOther } from './KidNameAndOther';

/** Whose leave contact it is, and of which kind. */
export function LeaveItemTitle({ leave }: { leave: LeaveRecord }) {
  const places = [leave.class, leave.course?.replaceAll(',', '、')].filter(Boolean).join('、');
  return (
    <View style={styles.title}>
      {!!leave.furiGana && (
        <Text numberOfLines={1} style={styles.aside}>
          {leave.furiGana}
        </Text>
      )}
      <View style={styles.line}>
        <KidNameAndOther name={leave.kidName} other={[leave.kidNickName]} style={styles.name} />
        <Text style={styles.content}>{getLeaveContentTextMessageKey(leave.content)}</Text>
      </View>
      <Text numberOfLines={1} style={styles.place}>
        {places}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { gap: 2 },
  aside: { fontSize: font.size.s, color: colors.text.third },
  // What a long name leaves no room for stands below it.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  name: { flexShrink: 1, fontSize: font.size.l, fontWeight: font.weight.bold },
  content: { flexShrink: 0, fontSize: font.size.l },
  place: { color: colors.text.secondary },
});
