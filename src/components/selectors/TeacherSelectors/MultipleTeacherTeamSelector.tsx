import { useImperativeHandle, useRef, type Ref } from 'react';
import { uniqBy } from '@/common/collections';
import { useTeacherTeamListQuery, type TeacherTeam } from '@/core/records/staff';
import { i18nKeys } from '@/i18n';
import {
  MultipleSelector,
  type MultipleSelectorHandle,
  type MultipleSelectorProps,
} from '../MultipleSelector';
import type { SelectedTeachersHandle } from './MultipleTeacherSelector';

export interface MultipleTeacherTeamSelectorProps extends Omit<
  MultipleSelectorProps<TeacherTeam>,
  'ref'
> {
  ref?: Ref<SelectedTeachersHandle>;
}

export function MultipleTeacherTeamSelector({ ref, ...props }: MultipleTeacherTeamSelectorProps) {
  const { data, error, isLoadingError, isFetching, refetch } = useTeacherTeamListQuery();
  const selector = useRef<MultipleSelectorHandle<TeacherTeam>>(null);
  useImperativeHandle(ref, () => ({
    getSelectedTeacher: () => {
      const teams = selector.current?.getSelectedItem() ?? [];
      return uniqBy(
        teams.flatMap(({ teacherList }) => teacherList),
        'id',
      );
    },
  }));
  return (
    <MultipleSelector
      chooseRowLabel={i18nKeys.QK_TEACHER_TEAM_SELECTOR_LABEL}
      dataList={data}
      error={isLoadingError && error}
      isLoading={isFetching}
      modalTitle={i18nKeys.TASK_LABEL_TASK_TO_STAFF}
      onRefreshInModal={refetch}
      ref={selector}
      {...props}
    />
  );
}
