import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Failure } from '@/components/LoadState';
import { Page } from '@/components/Page';
import { colors } from '@/components/tokens';
import { useRouteParams } from '@/core/navigation';
import { getTitle, useTeacherApplySettingListExQuery } from '@/core/records/staffApplications';
import { useTeacherPunchSettingQuery } from '@/core/teacher';
import { ApplyDetailCore } from '@/features/teacherAttendance';
import { i18nKeys } from '@/i18n';
import { Footer } from '../components/Footer';
import { useActionOverlay } from '../components/useActionOverlay';
import { covertToApplyDetailCoreData } from '../covertToApplyDetailCoreData';
import { useAutoRefreshViaFcm, useInvalidQueries, useTeacherAdmitApplyItem } from '../queries';

/** The lists still show what is gone: they learn of it when the approver goes back to them. */
function useRefreshListsAfter(isGone: boolean) {
  const invalidate = useInvalidQueries();
  useEffect(() => (isGone ? () => invalidate() : undefined), [isGone, invalidate]);
}

/** One application, as the approver sees it. */
export function AdmitApplyDetail() {
  const { admitId } = useRouteParams<'teacherAdmitApplyDetail'>();
  const settings = useTeacherApplySettingListExQuery();
  const works = useTeacherPunchSettingQuery();
  const { data: item, error, isSuccess, isFetching, refetch } = useTeacherAdmitApplyItem(admitId);
  const { open, overlay } = useActionOverlay();
  useAutoRefreshViaFcm();
  useRefreshListsAfter(settings.data !== undefined && isSuccess && !item);

  const setting = settings.data?.find(({ type }) => type === item?.teacherApplyType);
  const isLoading = settings.isFetching || isFetching;
  return (
    <>
      <Page
        footer={
          !!item?.canAdmit && (
            <View style={styles.footer}>
              <Footer
                disabled={isLoading || works.isFetching}
                onPress={(action) => open({ action, items: [item] })}
                width={120}
              />
            </View>
          )
        }
        title={getTitle(setting, item?.leaveApply?.leaveTypeId) || i18nKeys.QK_TEACHER_APPLY_MANAGE}
      >
        {error && !item && !isLoading ? (
          <Failure error={error} onRetry={refetch} />
        ) : (
          <ApplyDetailCore
            detail={item && covertToApplyDetailCoreData(item)}
            isLoading={isLoading}
            settingList={settings.data}
          />
        )}
      </Page>
      {overlay}
    </>
  );
}

const styles = StyleSheet.create({
  footer: {
    paddingBottom: 10,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
    backgroundColor: colors.background.primary,
  },
});
