import { Dropdown } from '@/components/Dropdown';
import { colors } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { useRecordPermission } from '../useRecordPermission';

interface RecordOperationsProps {
  recordId: number;
  onDelete: () => void;
}

/** What a teacher can do with a record that is shown. */
export function RecordOperations({ recordId, onDelete }: RecordOperationsProps) {
  const navigation = useNavigation();
  const { recordEditPermission, taskPermission } = useRecordPermission();
  const operations = [
    {
      key: 'edit',
      label: i18nKeys.QK_EDIT,
      isAllowed: recordEditPermission,
      onPress: () => navigation.navigate('editRecord', { recordId }),
    },
    {
      key: 'task',
      label: i18nKeys.QK_TITLE_CREATE_TASK_ALERT,
      isAllowed: taskPermission,
      onPress: () =>
        navigation.navigate('taskUpsert', {
          fromRelatedInfo: { 'jpRecord-detail': { recordId } },
        }),
    },
    {
      key: 'delete',
      label: i18nKeys.QK_DELETE,
      textStyle: { color: colors.text.delete },
      isAllowed: recordEditPermission,
      onPress: onDelete,
    },
  ].filter(({ isAllowed }) => isAllowed);
  if (operations.length === 0) return null;
  return <Dropdown data={operations} icon="more" showCheckIcon={false} type="icon" />;
}
