import {
  ContactBookRecordType,
  type ContactBookRecordParentStatus,
} from '@/common/constant/contactBook';
import { useNavigation } from '@/core/navigation';
import type { ContactBookListRow } from '../../types';
import { ParentStatus } from '../StatusChip';
import { ListItem } from './ListItem';

/** What the parents of a kid wrote, or that they have not. */
export function ParentListItem({
  status,
  record,
  day,
  ...row
}: ContactBookListRow<ContactBookRecordParentStatus>) {
  const navigation = useNavigation();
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
