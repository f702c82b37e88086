import type { Ref } from 'react';
import { FieldGroup } from '@/components/Card';
import { ReceiverKind, receiverRowStyle } from '@/components/selectors/ReceiverKind';
import {
  MultipleTeacherSelector,
  MultipleTeacherTeamSelector,
  type SelectedTeachersHandle,
} from '@/components/selectors/TeacherSelectors';
import { i18nKeys } from '@/i18n';
import type { TaskFormProps } from '../../form/taskForm';

interface TaskReceiversProps extends TaskFormProps {
  /** Tells who they are now. */
  ref: Ref<SelectedTeachersHandle>;
}

const kinds = [
  { value: 'team', label: i18nKeys.TASK_TARGET_TYPE_TEACHER_TEAM },
  { value: 'staff', label: i18nKeys.TASK_TARGET_TYPE_TEACHER },
] as const;

/** Whom the task is for: whole teams, or single members of the staff. */
export function TaskReceivers({ ref, form, change }: TaskReceiversProps) {
  return (
    <FieldGroup>
      <ReceiverKind
        kind={form.toType}
        kinds={kinds}
        onChange={(toType) => change({ toType })}
        title={i18nKeys.TASK_LABEL_TASK_TO_STAFF}
      />
      {form.toType === 'team' ? (
        <MultipleTeacherTeamSelector
          ref={ref}
          chooseRowStyle={receiverRowStyle}
          onSelectedChange={(teamList) => change({ teamList })}
          selected={form.teamList}
          showResult
        />
      ) : (
        <MultipleTeacherSelector
          ref={ref}
          chooseRowStyle={receiverRowStyle}
          onSelectedChange={(staffList) => change({ staffList })}
          selected={form.staffList}
          showResult
        />
      )}
    </FieldGroup>
  );
}
