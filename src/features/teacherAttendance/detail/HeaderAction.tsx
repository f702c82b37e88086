import { HeaderOperation } from '@/components/Dropdown';
import { colors } from '@/components/tokens';
import { useTeacherQuery } from '@/core/teacher';
import { i18nKeys } from '@/i18n';

interface HeaderActionProps {
  createTeacherId: number;
  teacherAdmitCanCancel: boolean;
  /** Without it there is no form to edit with. */
  onGotoEdit?: () => void;
  onDelete: () => void;
}

/** What whoever has entered an application may still do with it. */
export function HeaderAction({
  createTeacherId,
  teacherAdmitCanCancel,
  onGotoEdit,
  onDelete,
}: HeaderActionProps) {
  const { data: teacher } = useTeacherQuery();
  if (!teacherAdmitCanCancel || teacher?.id !== createTeacherId) return null;
  return (
    <HeaderOperation
      config={[
        {
          label: i18nKeys.QK_EDIT,
          value: 'edit',
          isHide: !onGotoEdit,
          onPress: () => onGotoEdit?.(),
        },
        {
          label: i18nKeys.QK_DELETE,
          value: 'delete',
          textStyle: { color: colors.text.delete },
          onPress: onDelete,
        },
      ]}
    />
  );
}
