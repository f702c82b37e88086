import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { Picker, PickerLabel } from '@/components/pickers/Picker';
import { useTeacherListQuery } from '@/core/records/staff';
import { i18nKeys } from '@/i18n';
import type { TaskTab } from '../../tabs';
import { TaskCreatorId_All, TaskCreatorId_Auto } from '../../types';

interface FromSelectorProps {
  /** A teacher, or one of the two choices that are nobody's id. */
  selectedId: number;
  onChange: (senderId: number) => void;
  currentTab: TaskTab;
}

/** Chooses whose tasks are listed. */
export function FromSelector({ selectedId, onChange, currentTab }: FromSelectorProps) {
  const { data: teachers = [], isSuccess } = useTeacherListQuery({ enabled: currentTab === 'in' });
  const options = [
    { value: TaskCreatorId_All, label: i18nKeys.QK_ALL },
    { value: TaskCreatorId_Auto, label: i18nKeys.TASK_CREATOR_AUTO_CREATE },
    ...teachers.map(({ id, name }) => ({ value: id, label: name })),
  ];
  const selected = options.find(({ value }) => value === selectedId);

  // The chosen teacher has left.
  const isGone = isSuccess && !selected;
  const chooseAll = useEffectEvent(() => onChange(TaskCreatorId_All));
  useEffect(() => {
    if (isGone) chooseAll();
  }, [isGone]);

  return (
    <Picker
      customLabelComponent={
        <PickerLabel
          style={styles.row}
          title={i18nKeys.TASK_SENDER_SELECT}
          valueText={selected?.label}
        />
      }
      onOk={(value) => {
        if (value !== undefined) onChange(value);
      }}
      options={options}
      selectedValue={selectedId}
    />
  );
}

const styles = StyleSheet.create({
  // In line with the selectors of classes on other lists.
  row: { minHeight: 44, paddingHorizontal: 16, borderTopWidth: 0 },
});
