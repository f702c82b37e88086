import { StyleSheet, View } from 'react-native';
import { EmptyList } from '@/components/EmptyList';
import { PrevNextDate } from '@/components/pickers/PrevNextDate';
import { colors } from '@/components/tokens';
import type { AttendanceEntry } from '../../types';
import { useListData } from '../../useEntries';
import { useMonthDate } from '../../useMonthDate';
import { ApplyBottomBtn } from '../ApplyBottomBtn';
import { CapsuleFilter } from '../CapsuleFilter';
import { DayList } from './DayList';
import { EntryCard } from './EntryCard';

function getId(entry: AttendanceEntry, index: number) {
  if (entry.type === 'shift') return entry.data.shiftId;
  return entry.type === 'apply' ? entry.data.teacherApplyId : index;
}

/** The month as cards, its last day first. */
export function WorkList() {
  const { monthDate, setMonthDate } = useMonthDate();
  const { dataList, ...query } = useListData(monthDate);
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <CapsuleFilter />
        <PrevNextDate mode="month" onDateChange={setMonthDate} selectedDate={monthDate} />
      </View>
      <DayList
        ListEmptyComponent={<EmptyList isSuccess={query.isSuccess} type="teacher" />}
        // A shift and an application may have the same number.
        getKey={({ day, data }, index) => `${day} ${data.type} ${getId(data, index)}`}
        query={query}
        renderRow={(row) => <EntryCard row={row} />}
        rows={dataList}
      />
      <ApplyBottomBtn />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { backgroundColor: colors.background.primary },
});
