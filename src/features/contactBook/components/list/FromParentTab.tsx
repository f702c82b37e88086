/*
 * Lists what parents wrote on the selected day. The date, classes and status filter feed the
 * records query, and useDayList turns its result into rows with a status. Each row becomes a card
 * that opens the detail page.
 */
import {
  ContactBookItemTarget,
  type ContactBookRecordParentStatus,
  ContactBookRecordType,
} from '@/common/constant/contactBook';
import { useNavigation } from '@/core/navigation';
import { useContactBookParentRecordList } from '../../queries';
import { getContactBookParentStatus } from '../../rules/dayList';
import type { ContactBookListRow } from '../../types';
import { ParentStatus } from '../StatusChip';
import { DayList } from './DayList';
import { ListItem } from './ListItem';
import { useParentStatus } from './StatusFilter';
import { useClassSelectorResult, useDayList, useSelectedDate } from './useDayList';

/** What came from home on the day. */
export function FromParentTab() {
  const { parentStatus } = useParentStatus();
  const { selectedClassIds } = useClassSelectorResult();
  const records = useContactBookParentRecordList(useSelectedDate(), selectedClassIds, parentStatus);
  // The side and the status function must both be the parents' ones, to match the records passed
  // in.
  const list = useDayList({
    side: ContactBookItemTarget.Parent,
    records,
    getStatus: getContactBookParentStatus,
  });
  return <DayList {...list} renderItem={(row) => <ParentListItem {...row} />} />;
}

/** What the parents of a kid wrote, or that they have not. */
function ParentListItem({
  status,
  record,
  day,
  ...row
}: ContactBookListRow<ContactBookRecordParentStatus>) {
  const navigation = useNavigation();
  // Names the record by kid, type and day, not by an id of its own. The card gets this handler
  // only where a record exists, so a kid without one cannot be opened.
  const open = () =>
    navigation.navigate('contactBookDetail', {
      kidId: row.kid.id,
      type: ContactBookRecordType.Parent,
      day,
    });
  return (
    <ListItem
      {...row}
      handlePress={record ? open : undefined}
      statusElement={<ParentStatus status={status} />}
    />
  );
}
