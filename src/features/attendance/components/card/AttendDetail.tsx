import { StyleSheet, View } from 'react-native';
import { UNICODE_CODE_POINT } from '@/common/constant';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { AttendState, type KidAttendance, type NameDisplay } from '@/core/records/classRecords';
import { ATTEND_NAME_MAP } from '../../attendStates';
import { getKidName, useKidAttend } from '../../kidAttend';

interface AttendDetailProps {
  kidAttendList: readonly KidAttendance[];
  nameDisplay: NameDisplay;
}

/** The kids who are not simply present, by their state. */
export function AttendDetail({ kidAttendList, nameDisplay }: AttendDetailProps) {
  const { attendList } = useKidAttend({ kidAttendList });
  return attendList
    .filter(({ state }) => state > AttendState.attend)
    .map(({ state, kids, color }) => (
      <View key={state} style={styles.row}>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <Text style={styles.state}>{ATTEND_NAME_MAP[state]}</Text>
        <Text ignoreLineBreak numberOfLines={1} style={styles.kids}>
          {kids.map((kid) => getKidName(kid, nameDisplay)).join(UNICODE_CODE_POINT.JP_COMMA)}
        </Text>
      </View>
    ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  state: { color: colors.text.secondary },
  kids: { flex: 1 },
});
