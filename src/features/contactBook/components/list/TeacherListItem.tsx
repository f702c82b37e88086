import { StyleSheet } from 'react-native';
import {
  ContactBookRecordTeacherStatus,
  ContactBookRecordType,
} from '@/common/constant/contactBook';
import { Button } from '@/components/Button';
import { useNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import type { ContactBookListRow } from '../../types';
import { TeacherStatus } from '../StatusChip';
import { ListItem } from './ListItem';

interface TeacherListItemProps extends ContactBookListRow<ContactBookRecordTeacherStatus> {
  canWrite?: boolean;
}

/** What the teachers wrote about a kid; who may write begins here. */
export function TeacherListItem({ status, record, day, canWrite, ...row }: TeacherListItemProps) {
  const { kid } = row;
  const navigation = useNavigation();
  const canCreate = status === ContactBookRecordTeacherStatus.NotCreated && canWrite;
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
