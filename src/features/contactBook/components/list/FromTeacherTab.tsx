import { ContactBookItemTarget } from '@/common/constant/contactBook';
import { getDateStr } from '@/common/dates';
import { ListButton } from '@/components/Button';
import { useNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { useContactBookTeacherRecordList } from '../../queries';
import { getContactBookTeacherStatus, isWaiting } from '../../rules/dayList';
import { useContactBookPermission } from '../../useContactBookPermission';
import { DayList } from './DayList';
import { useTeacherStatus } from './StatusFilterProvider';
import { TeacherListItem } from './TeacherListItem';
import { useClassSelectorResult, useDayList, useSelectedDate } from './useDayList';

/** What the teachers write home on the day; the drafts that nobody has scheduled go out together. */
export function FromTeacherTab() {
  const navigation = useNavigation();
  const { hasEditPermission } = useContactBookPermission();
  const { teacherStatus } = useTeacherStatus();
  const { selectedClassIds } = useClassSelectorResult();
  const selectedDate = useSelectedDate();
  const records = useContactBookTeacherRecordList(selectedDate, selectedClassIds, teacherStatus);
  const { rows, query } = useDayList({
    side: ContactBookItemTarget.Teacher,
    records,
    getStatus: getContactBookTeacherStatus,
  });
  const kidRecords = rows.filter(({ record }) => isWaiting(record));
  return (
    <>
      <DayList
        query={query}
        renderItem={(row) => <TeacherListItem {...row} canWrite={hasEditPermission} />}
        rows={rows}
      />
      {hasEditPermission && (
        <ListButton
          disabled={query.isLoading || query.isRefetching || kidRecords.length === 0}
          icon="zt-publish"
          onPress={() =>
            navigation.navigate('contactBookBatchPublic', {
              kidRecords,
              day: getDateStr(selectedDate),
            })
          }
          title={i18nKeys.CONTACT_BOOK_BATCH_PUBLIC}
        />
      )}
    </>
  );
}
