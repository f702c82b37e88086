import { useState } from 'react';
import { useAlert } from '@/components/alerts';
import { FloatingSpinner } from '@/components/FloatingSpinner';
import { useAskBeforeLeaving } from '@/components/form';
import { Page } from '@/components/Page';
import { RightComponent } from '@/components/ScreenHeader';
import { useRouteParams } from '@/core/navigation';
import { useRecordDetail } from '@/core/records/classRecords';
import { useContextQuery } from '@/core/teacher';
import { i18nKeys, useTranslate } from '@/i18n';
import { checkRecordItemMaxLength } from '../checkRecordItemMaxLength';
import { RecordConfirm } from '../components/fields/RecordConfirm';
import { RecordCreator } from '../components/fields/RecordCreator';
import { RecordFields } from '../components/RecordFields';
import { Reload } from '../components/Reload';
import { useUpdateRecord } from '../mutations';
import { useClassRecordSetting } from '../queries';
import { useRecordPermission } from '../useRecordPermission';
import { useRecordUpdateHandlers } from '../useRecordUpdateHandlers';

/** Changes a record, or approves it. */
export function EditRecord() {
  const { recordId } = useRouteParams<'editRecord'>();
  const translate = useTranslate();
  const alert = useAlert();
  const askBeforeLeaving = useAskBeforeLeaving(i18nKeys.QK_BACK);
  const { recordAdmitPermission } = useRecordPermission();
  const context = useContextQuery();
  const setting = useClassRecordSetting();
  const { recordDetail, ...detail } = useRecordDetail(recordId);
  // What is being written stays in sight when a colleague deletes the record.
  const [initRecord, setInitRecord] = useState(recordDetail);
  if (recordDetail && recordDetail !== initRecord) setInitRecord(recordDetail);
  const { editRecord, ...handlers } = useRecordUpdateHandlers(initRecord);
  const { updateRecord, isUpdating } = useUpdateRecord();
  const isBusy = detail.isLoadingDetail || setting.isFetching || isUpdating || context.isFetching;

  function save() {
    const teacher = context.data?.teacher;
    if (!initRecord || !editRecord || !teacher) return;
    const message = checkRecordItemMaxLength(editRecord, setting, translate);
    if (message) alert({ message });
    else updateRecord({ record: editRecord, initRecord, teacher });
  }
  return (
    <Page
      disabledGoBack={isUpdating}
      onGoBackPress={askBeforeLeaving}
      rightComponent={
        <RightComponent
          disabled={isBusy}
          loading={isUpdating}
          onPress={save}
          title={i18nKeys.QK_SAVE}
        />
      }
      title={i18nKeys.QK_RECORD}
    >
      {isBusy && <FloatingSpinner />}
      <Reload queries={[setting, { ...detail, isFetching: detail.isLoadingDetail }]} />
      <RecordFields
        {...handlers}
        disabled={isBusy || !initRecord}
        loadedKids={initRecord?.kidAttendDetails}
        record={editRecord}
        setting={setting}
      />
      {setting.isShowConfirmRecord && recordAdmitPermission && (
        <RecordConfirm
          disabled={isBusy}
          isConfirmed={editRecord?.isConfirmed ?? false}
          onChangeConfirmed={(isConfirmed) => handlers.handleChange({ isConfirmed })}
        />
      )}
      {initRecord && (
        <RecordCreator isShowConfirmRecord={setting.isShowConfirmRecord} record={initRecord} />
      )}
    </Page>
  );
}
