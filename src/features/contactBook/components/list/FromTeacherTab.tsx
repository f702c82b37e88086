/*
 * Lists what teachers wrote for the selected day and lets those with edit permission create or
 * publish. The date, classes and status filter feed the query, and useDayList joins the result
 * into rows. The same rows feed both the cards and the batch button. Each card offers opening,
 * creating or just a status, depending on its record and the permission.
 */
import { StyleSheet } from 'react-native';
import {
  ContactBookItemTarget,
  ContactBookRecordTeacherStatus,
  ContactBookRecordType,
} from '@/common/constant/contactBook';
import { getDateStr } from '@/common/dates';
import { Button, ListButton } from '@/components/Button';
import { useNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { useContactBookPermission, useContactBookTeacherRecordList } from '../../queries';
import { getContactBookTeacherStatus, isWaiting } from '../../rules/dayList';
import type { ContactBookListRow } from '../../types';
import { TeacherStatus } from '../StatusChip';
import { DayList } from './DayList';
import { ListItem } from './ListItem';
import { useTeacherStatus } from './StatusFilter';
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
  // Taken from the rows on display, so the batch covers what the current classes and filter show
  // and nothing beyond. The button below is disabled when this is empty, and also while the list
  // loads or refetches, as the records handed to the next page could then be outdated.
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

interface TeacherListItemProps extends ContactBookListRow<ContactBookRecordTeacherStatus> {
  /**
   * When left out it counts as false, and the card shows the status chip in place of the create
   * button.
   */
  canWrite?: boolean;
}

/** What the teachers wrote about a kid; who may write begins here. */
function TeacherListItem({ status, record, day, canWrite, ...row }: TeacherListItemProps) {
  const { kid } = row;
  const navigation = useNavigation();
  // Both are needed: a kid without a record shows the chip to a reader and the button to a writer.
  const canCreate = status === ContactBookRecordTeacherStatus.NotCreated && canWrite;
  // Handed to the card only where a record exists. A card without one is not pressable as a whole,
  // which leaves room for the create button inside it.
  const open = () =>
    navigation.navigate('contactBookDetail', {
      kidId: kid.id,
      type: ContactBookRecordType.Teacher,
      day,
    });
  return (
    <ListItem
      {...row}
      handlePress={record ? open : undefined}
      statusElement={
        canCreate ? (
          <Button
            containerStyle={styles.create}
            onPress={() => navigation.navigate('contactBookUpsert', { action: 'create', kid, day })}
            title={i18nKeys.QK_CREATE}
            type="outline"
          />
        ) : (
          <TeacherStatus status={status} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({ create: { width: 80, minHeight: 30 } });
