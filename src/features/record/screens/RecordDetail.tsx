import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { readId } from '@/common/numbers';
import { useTellMissing } from '@/components/alerts';
import { FloatingSpinner } from '@/components/FloatingSpinner';
import { Failure, Loading } from '@/components/LoadState';
import { Page } from '@/components/Page';
import { useRouteParams } from '@/core/navigation';
import { useRecordDetail } from '@/core/records/classRecords';
import { i18nKeys } from '@/i18n';
import { RecordCreator } from '../components/fields/RecordCreator';
import { RecordFields } from '../components/RecordFields';
import { RecordOperations } from '../components/RecordOperations';
import { Reload } from '../components/Reload';
import { useDeleteRecord } from '../mutations';
import { useClassRecordSetting } from '../queries';

/** Shows a record, and leads to what can be done with it. */
export function RecordDetail() {
  const { recordId: givenId } = useRouteParams<'recordDetail'>();
  // Links of other programs bring it, too.
  const recordId = readId(givenId) ?? 0;
  const isFocused = useIsFocused();
  const setting = useClassRecordSetting();
  const { recordDetail, ...detail } = useRecordDetail(recordId);
  const { deleteRecord, isDeleting } = useDeleteRecord();

  const tellMissing = useEffectEvent(useTellMissing());
  useEffect(() => {
    if (recordId === 0) tellMissing();
  }, [recordId]);

  const isBusy = setting.isFetching || detail.isLoadingDetail || isDeleting;
  const isLost = !recordDetail && !isBusy && detail.error !== null;
  return (
    <Page
      disabledGoBack={isDeleting}
      rightComponent={
        recordDetail &&
        isFocused &&
        !isDeleting && (
          <RecordOperations onDelete={() => deleteRecord(recordDetail)} recordId={recordId} />
        )
      }
      title={i18nKeys.QK_RECORD}
    >
      {isLost && <Failure error={detail.error} onRetry={detail.refetch} />}
      {isBusy && !recordDetail && <Loading />}
      {(recordDetail || !(isBusy || isLost)) && (
        <>
          {isBusy && <FloatingSpinner />}
          <Reload queries={[setting, { ...detail, isFetching: detail.isLoadingDetail }]} />
          <RecordFields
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
    </Page>
  );
}
