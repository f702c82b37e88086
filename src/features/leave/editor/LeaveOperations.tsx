import { Functionality } from '@/common/constant';
import { useConfirm } from '@/components/alerts';
import { HeaderOperation } from '@/components/Dropdown';
import { colors } from '@/components/tokens';
import { useNavigation } from '@/core/navigation';
import type { LeaveRecord } from '@/core/records/leave';
import { useFuncPermission, useTeacherQuery } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { findOwnEntry } from './leaveDraft';

interface LeaveOperationsProps {
  leave: LeaveRecord;
  isDeleting: boolean;
  onEdit: () => void;
  onDelete: () => void;
}

/** What a teacher can do with a leave contact that is shown. */
export function LeaveOperations({ leave, isDeleting, onEdit, onDelete }: LeaveOperationsProps) {
  const navigation = useNavigation();
  const confirm = useConfirm(i18nKeys.QK_DELETE, i18nKeys.LEAVE_DELETE_CONFIRM);
  const { data: teacher } = useTeacherQuery();
  const [mayCreateTask] = useFuncPermission([Functionality['業務ボード']]);
  const isOthers = !findOwnEntry(leave, teacher?.id);
  return (
    <HeaderOperation
      config={[
        { label: i18nKeys.QK_BUTTON_EDIT, onPress: onEdit, isHide: isOthers },
        {
          label: i18nKeys.QK_DELETE,
          onPress: () => confirm(onDelete),
          isHide: isOthers,
          textStyle: { color: colors.text.delete },
        },
        {
          label: i18nKeys.QK_TITLE_CREATE_TASK_ALERT,
          onPress: () =>
            navigation.navigate('taskUpsert', {
              fromRelatedInfo: { 'leave-detail': { leaveId: leave.id } },
            }),
          isHide: !mayCreateTask,
        },
      ]}
      isLoading={isDeleting}
    />
  );
}
