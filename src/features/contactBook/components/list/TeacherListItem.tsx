import { StyleSheet } from 'react-native';
import {
  ContactBookRecordTeacherStatus,
  ContactBookRecordType,
} from '@/common/constant/contactBook';
import { Button } from '@/components/Button';
import { useNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import type { ContactBookListRow } from '../../types';
import { useContactBookPermission } from '../../useContactBookPermission';
import { TeacherStatus } from '../StatusChip';
import { ListItem } from './ListItem';

/** What the teachers wrote about a kid; who may write begins here. */
export function TeacherListItem({
  status,
  record,
  day,
  ...row
}: ContactBookListRow<ContactBookRecordTeacherStatus>) {
  const { kid } = row;
  const navigation = useNavigation();
  const { hasEditPermission } = useContactBookPermission();
  const canCreate = status === ContactBookRecordTeacherStatus.NotCreated && hasEditPermission;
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
