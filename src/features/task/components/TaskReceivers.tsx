import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '@/components/Card';
import { Picker, PickerLabel } from '@/components/pickers/Picker';
import {
  MultipleTeacherSelector,
  MultipleTeacherTeamSelector,
  type SelectedTeachersHandle,
} from '@/components/selectors/TeacherSelectors';
import { i18nKeys } from '@/i18n';
import type { TaskFormState } from '../taskReducer';
import type { TaskDispatch } from '../useTaskForm';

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
    <Card style={styles.card}>
      <Picker
        customLabelComponent={
          <PickerLabel
            style={styles.kind}
            title={i18nKeys.TASK_LABEL_TASK_TO_STAFF}
            valueText={kinds.find(({ value }) => value === toType)?.label}
          />
        }
        onOk={(payload) => {
          if (payload) dispatch({ type: 'setToType', payload });
        }}
        options={kinds}
        selectedValue={toType}
      />
      {toType === 'team' ? (
        <MultipleTeacherTeamSelector
          ref={ref}
          chooseRowStyle={styles.chooser}
          onSelectedChange={(payload) => dispatch({ type: 'setTeamList', payload })}
          selected={selected.teamList}
          showResult
        />
      ) : (
        <MultipleTeacherSelector
          ref={ref}
          chooseRowStyle={styles.chooser}
          onSelectedChange={(payload) => dispatch({ type: 'setTargetByStaff', payload })}
          selected={selected.staffList}
          showResult
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  kind: { minHeight: 48, paddingHorizontal: 15, borderTopWidth: 0, borderBottomWidth: 0 },
  chooser: { minHeight: 48, paddingHorizontal: 15, borderBottomWidth: 0 },
});
