import { useTeacherListQuery, type InstitutionTeacher } from '@/core/records/staff';
import { i18nKeys } from '@/i18n';
import { SingleSelectorModal, type SingleSelectorModalProps } from '../SingleSelectorModal';

type ModalProps = SingleSelectorModalProps<InstitutionTeacher>;

export type SingleTeacherSelectorModalProps = Omit<ModalProps, 'dataList' | 'isLoading'> &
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
