import { readId } from '@/common/numbers';
import { Failure } from '@/components/LoadState';
import { Page } from '@/components/Page';
import { useRouteParams } from '@/core/navigation';
import { useTeacherApplySettingListExQuery, getTitle } from '@/core/records/staffApplications';
import { ApplyDetailCore } from '../detail/ApplyDetailCore';
import { HeaderAction } from '../detail/HeaderAction';
import { useTeacherApplyDetail } from '../detail/queries';
import { useDeleteApplication } from '../detail/useDeleteApplication';
import { useEditApplication } from '../form/useEditApplication';
import { useAutoRefreshViaFcm } from '../queries';

/** One of the teacher's own applications. */
export function ApplyDetail() {
  const params = useRouteParams<'teacherApplyDetail'>();
  const settings = useTeacherApplySettingListExQuery();
  const {
    data: detail,
    error,
    isFetching,
    refetch,
  } = useTeacherApplyDetail(readId(params.applyId) ?? 0);
  const setting = settings.data?.find(({ type }) => type === detail?.type);
  // A link may come without a title.
  const title = params.title || getTitle(setting, detail?.leaveApply?.leaveTypeId);
  const edit = useEditApplication();
  const remove = useDeleteApplication(detail, setting, title);
  const isLoading = settings.isFetching || isFetching;
  useAutoRefreshViaFcm();
  return (
    <Page
      rightComponent={
        detail &&
        !isLoading && (
          <HeaderAction
            createTeacherId={detail.createTeacherId}
            onDelete={remove}
            onGotoEdit={setting && (() => edit(detail, setting))}
            teacherAdmitCanCancel={detail.teacherAdmitCanCancel}
          />
        )
      }
      title={title}
    >
      {error && !detail && !isLoading ? (
        <Failure error={error} onRetry={refetch} />
      ) : (
        <ApplyDetailCore detail={detail} isLoading={isLoading} settingList={settings.data} />
      )}
    </Page>
  );
}
