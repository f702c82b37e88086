import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { readId } from '@/common/numbers';
import { useAlert } from '@/components/alerts';
import { FieldRow } from '@/components/Card';
import { Dropdown } from '@/components/Dropdown';
import { FloatingSpinner } from '@/components/FloatingSpinner';
import { Loading } from '@/components/LoadState';
import { Page } from '@/components/Page';
import { colors } from '@/components/tokens';
import { useNavigation, useRouteParams } from '@/core/navigation';
import { useRecordDetail } from '@/core/records/classRecords';
import { i18nKeys } from '@/i18n';
import { RecordCreator } from '../components/fields/RecordCreator';
import { RecordDate } from '../components/fields/RecordDate';
import { RecordFields } from '../components/RecordFields';
import { Reload } from '../components/Reload';
import { useDeleteRecord } from '../mutations';
import { useClassRecordSetting } from '../queries';
import { useRecordPermission } from '../useRecordPermission';

/** Shows a record, and leads to what can be done with it. */
export function RecordDetail() {
  const { recordId: givenId } = useRouteParams<'recordDetail'>();
  // Links of other programs bring it, too.
  const recordId = readId(givenId) ?? 0;
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { recordEditPermission, taskPermission } = useRecordPermission();
  const setting = useClassRecordSetting();
  const { recordDetail, ...detail } = useRecordDetail(recordId);
  const { deleteRecord, isDeleting } = useDeleteRecord();

  const alert = useAlert();
  const tellMissing = useEffectEvent(() => alert({ message: i18nKeys.QK_DATA_NOT_EXIST }));
  useEffect(() => {
    if (recordId === 0) tellMissing();
  }, [recordId]);

  const isBusy = setting.isFetching || detail.isLoadingDetail || isDeleting;
  const operations = [
    {
      key: 'edit',
      label: i18nKeys.QK_EDIT,
      isAllowed: recordEditPermission,
      onPress: () => navigation.navigate('editRecord', { recordId }),
    },
    {
      key: 'task',
      label: i18nKeys.QK_TITLE_CREATE_TASK_ALERT,
      isAllowed: taskPermission,
      onPress: () =>
        navigation.navigate('taskUpsert', {
          fromRelatedInfo: { 'jpRecord-detail': { recordId } },
        }),
    },
    {
      key: 'delete',
      label: i18nKeys.QK_DELETE,
      textStyle: { color: colors.text.delete },
      isAllowed: recordEditPermission,
      onPress: () => recordDetail && deleteRecord(recordDetail),
    },
  ].filter(({ isAllowed }) => isAllowed);
  const hasMenu = recordDetail && isFocused && !isDeleting && operations.length > 0;
  return (
    <Page
      disabledGoBack={isDeleting}
      rightComponent={
        hasMenu && <Dropdown data={operations} icon="more" showCheckIcon={false} type="icon" />
      }
      title={i18nKeys.QK_RECORD}
    >
      {isBusy && !recordDetail ? (
        <Loading />
      ) : (
        <>
          {isBusy && <FloatingSpinner />}
          <RecordFields
            head={
              <>
                <FieldRow label={i18nKeys.LABEL_CLASS_SELECTOR} value={recordDetail?.className} />
                {recordDetail && <RecordDate recordDate={recordDetail.recordDate} />}
              </>
            }
            loadedKids={recordDetail?.kidAttendDetails}
            record={recordDetail}
            setting={setting}
          />
          {setting.classRecordSetting && (
            <RecordCreator
              isShowConfirmRecord={setting.isShowConfirmRecord}
              record={recordDetail}
            />
          )}
        </>
      )}
      <Reload queries={[setting, { ...detail, isFetching: detail.isLoadingDetail }]} />
    </Page>
  );
}
