import { StyleSheet, View } from 'react-native';
import { keyExtractor, List } from '@/components/List';
import { colors, column } from '@/components/tokens';
import { useLeaveRelationList } from '../queries';
import type { LeaveDayGroup } from '../types';
import { DateFormat } from './DateFormat';
import { LeaveRelationItem } from './LeaveRelationItem';

/** The kid's leave contacts, day by day. */
export function LeaveRelationList({ kidId }: { kidId: number }) {
  const query = useLeaveRelationList(kidId);
  return (
    <List
      contentContainerStyle={styles.rows}
      data={query.data}
      keyExtractor={({ leaveStartDate }, index) => keyExtractor(index, leaveStartDate)}
      onEndReachedThreshold={0.4}
      query={query}
      renderItem={({ item }) => <DayBlock group={item} />}
    />
  );
}

const DayBlock = ({ group }: { group: LeaveDayGroup }) => (
  <>
    <View style={styles.day}>
      <View style={styles.line} />
      <DateFormat date={group.leaveStartDate} style={styles.date} timeFormat="" />
      <View style={styles.line} />
    </View>
    {group.list.map((leave) => (
      <LeaveRelationItem key={leave.id} leave={leave} />
    ))}
  </>
);

const styles = StyleSheet.create({
  rows: { ...column.page, paddingHorizontal: 16, paddingBottom: 12 },
  day: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  line: { flex: 1, height: 1, backgroundColor: colors.line.primary },
  date: { color: colors.text.secondary },
});
