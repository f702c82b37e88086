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

interface Choices<Item> {
  data?: Item[];
  error: Error | null;
  isLoadingError: boolean;
  isFetching: boolean;
  refetch: () => unknown;
}

/** Read anew whenever their window opens: whoever has joined just now can be chosen, too. */
const offer = <Item,>({ data, error, isLoadingError, isFetching, refetch }: Choices<Item>) => ({
  dataList: data,
  error: isLoadingError && error,
  isLoading: isFetching,
  modalTitle: i18nKeys.TASK_LABEL_TASK_TO_STAFF,
  modalVisibleChange: (isOpen: boolean) => isOpen && void refetch(),
  onRefreshInModal: refetch,
});

interface MultipleTeacherSelectorProps extends Omit<
  MultipleSelectorProps<InstitutionTeacher>,
  'ref'
> {
  ref?: Ref<SelectedTeachersHandle>;
}

export function MultipleTeacherSelector({ ref, ...props }: MultipleTeacherSelectorProps) {
  const query = useTeacherListQuery();
  useImperativeHandle(ref, () => ({
    getSelectedTeacher: () => {
      const ids = new Set(props.selected?.map(({ id }) => id));
      return query.data?.filter(({ id }) => ids.has(id)) ?? [];
    },
  }));
  return (
    <MultipleSelector
      chooseRowLabel={i18nKeys.QK_STAFF_SELECTOR_LABEL}
      {...offer(query)}
      {...props}
    />
  );
}

interface MultipleTeacherTeamSelectorProps extends Omit<MultipleSelectorProps<TeacherTeam>, 'ref'> {
  ref?: Ref<SelectedTeachersHandle>;
}

export function MultipleTeacherTeamSelector({ ref, ...props }: MultipleTeacherTeamSelectorProps) {
  const query = useTeacherTeamListQuery();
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
      {...offer(query)}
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
