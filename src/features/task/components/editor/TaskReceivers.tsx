import type { Ref } from 'react';
import { FieldGroup } from '@/components/Card';
import { ReceiverKind, receiverRowStyle } from '@/components/selectors/ReceiverKind';
import {
  MultipleTeacherSelector,
  MultipleTeacherTeamSelector,
  type SelectedTeachersHandle,
} from '@/components/selectors/TeacherSelectors';
import { i18nKeys } from '@/i18n';
import type { TaskFormState } from '../../form/taskReducer';
import type { TaskDispatch } from '../../form/useTaskForm';

interface TaskReceiversProps {
  /** Tells who they are now. */
  ref: Ref<SelectedTeachersHandle>;
  form: TaskFormState;
  dispatch: TaskDispatch;
}

const kinds = [
  { value: 'team', label: i18nKeys.TASK_TARGET_TYPE_TEACHER_TEAM },
  { value: 'staff', label: i18nKeys.TASK_TARGET_TYPE_TEACHER },
] as const;

/** Whom the task is for: whole teams, or single members of the staff. */
export function TaskReceivers({ ref, form: { toType, selected }, dispatch }: TaskReceiversProps) {
  return (
    <FieldGroup>
      <ReceiverKind
        kind={toType}
        kinds={kinds}
        onChange={(payload) => dispatch({ type: 'setToType', payload })}
        title={i18nKeys.TASK_LABEL_TASK_TO_STAFF}
      />
      {toType === 'team' ? (
        <MultipleTeacherTeamSelector
          ref={ref}
          chooseRowStyle={receiverRowStyle}
          onSelectedChange={(payload) => dispatch({ type: 'setTeamList', payload })}
          selected={selected.teamList}
          showResult
        />
      ) : (
        <MultipleTeacherSelector
          ref={ref}
          chooseRowStyle={receiverRowStyle}
          onSelectedChange={(payload) => dispatch({ type: 'setTargetByStaff', payload })}
          selected={selected.staffList}
          showResult
        />
      )}
    </FieldGroup>
  );
}
