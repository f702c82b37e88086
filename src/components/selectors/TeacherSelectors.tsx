import { useImperativeHandle, useRef, type Ref } from 'react';
import { uniqBy } from '@/common/collections';
import {
  useTeacherListQuery,
  type InstitutionTeacher,
  useTeacherTeamListQuery,
  type TeacherTeam,
} from '@/core/records/staff';
import { i18nKeys } from '@/i18n';
import {
  MultipleSelector,
  type MultipleSelectorProps,
  type MultipleSelectorHandle,
} from './MultipleSelector';
import { SingleSelectorModal, type SingleSelectorModalProps } from './SingleSelectorModal';

export interface SelectedTeachersHandle {
  /** The chosen staff as the service names them now, each member once. */
  getSelectedTeacher: () => InstitutionTeacher[];
}

interface MultipleTeacherSelectorProps extends Omit<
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
      // Whoever has joined just now can be chosen, too.
      modalVisibleChange={(isOpen) => isOpen && void refetch()}
      onRefreshInModal={refetch}
      {...props}
    />
  );
}

interface MultipleTeacherTeamSelectorProps extends Omit<MultipleSelectorProps<TeacherTeam>, 'ref'> {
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
      // Whoever has joined just now can be chosen, too.
      modalVisibleChange={(isOpen) => isOpen && void refetch()}
      onRefreshInModal={refetch}
      ref={selector}
      {...props}
    />
  );
}

type ModalProps = SingleSelectorModalProps<InstitutionTeacher>;

type SingleTeacherSelectorModalProps = Omit<ModalProps, 'dataList' | 'isLoading'> &
  Partial<Pick<ModalProps, 'dataList' | 'isLoading'>>;

const none: InstitutionTeacher[] = [];

export function SingleTeacherSelectorModal(props: SingleTeacherSelectorModalProps) {
  const { data = none, error, isLoadingError, isFetching, refetch } = useTeacherListQuery();
  return (
    <SingleSelectorModal
      dataList={data}
      error={isLoadingError && error}
      isLoading={isFetching}
      onRetry={refetch}
      title={i18nKeys.TASK_LABEL_TASK_TO_STAFF}
      {...props}
    />
  );
}
