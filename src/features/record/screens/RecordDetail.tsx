import { useIsFocused } from '@react-navigation/native';
import { readId } from '@/common/numbers';
import { useTellWhenMissing } from '@/components/alerts';
import { Failure, Loading, ReloadLine } from '@/components/LoadState';
import { Page } from '@/components/Page';
import { useRouteParams } from '@/core/navigation';
import { i18nKeys } from '@/i18n';
import { RecordCreator } from '../components/fields/RecordCreator';
import { RecordFields } from '../components/RecordFields';
import { RecordOperations } from '../components/RecordOperations';
import { Reload } from '../components/Reload';
import { useDeleteRecord } from '../mutations';
import { useClassRecordSetting, useRecord } from '../queries';

/** Shows a record, and leads to what can be done with it. */
export function RecordDetail() {
  const { recordId: givenId } = useRouteParams<'recordDetail'>();
  // Links of other programs bring it, too.
  const recordId = readId(givenId) ?? 0;
  const isFocused = useIsFocused();
  const setting = useClassRecordSetting();
  const { data: record, ...query } = useRecord(recordId);
  const { deleteRecord, isDeleting } = useDeleteRecord();

  useTellWhenMissing(recordId === 0 || (query.isSuccess && !record));

  const isBusy = setting.isFetching || query.isFetching || isDeleting;
  const isLost = !record && !isBusy && query.error !== null;
  return (
    <Page
      disabledGoBack={isDeleting}
      rightComponent={
        record &&
        isFocused &&
        !isDeleting && (
          <RecordOperations onDelete={() => deleteRecord(record)} recordId={recordId} />
        )
      }
      title={i18nKeys.QK_RECORD}
    >
      {isLost && <Failure error={query.error} onRetry={query.refetch} />}
      {isBusy && !record && <Loading />}
      {(record || !(isBusy || isLost)) && (
        <>
          {isBusy && <ReloadLine />}
          <Reload queries={[setting, query]} />
          <RecordFields loadedKids={record?.kidAttendDetails} record={record} setting={setting} />
          {setting.classRecordSetting && (
            <RecordCreator isShowConfirmRecord={setting.isShowConfirmRecord} record={record} />
          )}
        </>
      )}
    </Page>
  );
}
