import { useImperativeHandle, type Ref } from 'react';
import { useTeacherListQuery, type InstitutionTeacher } from '@/core/records/staff';
import { i18nKeys } from '@/i18n';
import { MultipleSelector, type MultipleSelectorProps } from '../MultipleSelector';

export interface SelectedTeachersHandle {
  /** The chosen staff as the service names them now, each member once. */
  getSelectedTeacher: () => InstitutionTeacher[];
}

export interface MultipleTeacherSelectorProps extends Omit<
  MultipleSelectorProps<InstitutionTeacher>,
  'ref'
> {
  ref?: Ref<SelectedTeachersHandle>;
}

export function MultipleTeacherSelector({ ref, ...props }: MultipleTeacherSelectorProps) {
  const { data, error, isLoadingError, isFetching, refetch } = useTeacherListQuery();
  useImperativeHandle(ref, () => ({
    getSelectedTeacher: () => {
      const ids = new Set(props.selected?.map(({ id }) => id));
      return data?.filter(({ id }) => ids.has(id)) ?? [];
    },
  }));
  return (
    <MultipleSelector
      chooseRowLabel={i18nKeys.QK_STAFF_SELECTOR_LABEL}
      dataList={data}
      error={isLoadingError && error}
      isLoading={isFetching}
      modalTitle={i18nKeys.TASK_LABEL_TASK_TO_STAFF}
      onRefreshInModal={refetch}
      {...props}
    />
  );
}
