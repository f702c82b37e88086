import { useState } from 'react';
import { useAlert, useTellWhenMissing } from '@/components/alerts';
import { Card } from '@/components/Card';
import { CheckBox } from '@/components/CheckBox';
import { useDraft } from '@/components/form';
import { ReloadLine } from '@/components/LoadState';
import { Page } from '@/components/Page';
import { RightComponent } from '@/components/ScreenHeader';
import { useLeaveScreen, useRouteParams } from '@/core/navigation';
import { useContextQuery } from '@/core/teacher';
import { i18nKeys, useTranslate } from '@/i18n';
import { RecordCreator } from '../components/fields/RecordCreator';
import { RecordFields } from '../components/RecordFields';
import { Reload } from '../components/Reload';
import { useUpdateRecord } from '../mutations';
import { useClassRecordSetting, useRecord } from '../queries';
import { layOver, toDraft } from '../recordDraft';
import { checkRecordItemMaxLength } from '../recordItems';
import { useRecordPermission } from '../useRecordPermission';

/** Changes a record, or approves it. */
export function EditRecord() {
  const { recordId } = useRouteParams<'editRecord'>();
  const translate = useTranslate();
  const alert = useAlert();
  const { leaveScreen } = useLeaveScreen();
  const { recordAdmitPermission } = useRecordPermission();
  const context = useContextQuery();
  const setting = useClassRecordSetting();
  const { data, ...query } = useRecord(recordId);
  // What is being written stays in sight when a colleague deletes the record.
  const [loaded, setLoaded] = useState(data);
  if (data && data !== loaded) setLoaded(data);
  useTellWhenMissing(query.isSuccess && !data && !loaded);
  const { updateRecord, isUpdating } = useUpdateRecord(setting);
  const { draft, edit, change } = useDraft(toDraft(loaded), {
    title: i18nKeys.QK_BACK,
    asks: 'always',
  });
  const record = loaded ? layOver(loaded, draft) : undefined;
  const isLoading = query.isFetching || setting.isFetching || context.isFetching;
  const teacher = context.data?.teacher;

  function save() {
    if (!record || !teacher) return;
    const message = checkRecordItemMaxLength(record, setting, translate);
    if (message) alert({ message });
    else updateRecord({ record, edit, teacher }, { onSuccess: leaveScreen });
  }
  return (
    <Page
      disabledGoBack={isUpdating}
      isSaving={isUpdating}
      rightComponent={
        <RightComponent
          disabled={isLoading || !record || !teacher}
          loading={isUpdating}
          onPress={save}
          title={i18nKeys.QK_SAVE}
        />
      }
      title={i18nKeys.QK_RECORD}
    >
      {isLoading && <ReloadLine />}
      <Reload queries={[setting, query]} />
      <RecordFields
        disabled={isLoading || !record}
        loadedKids={loaded?.kidAttendDetails}
        onChange={change}
        record={record}
        setting={setting}
      />
      {setting.isShowConfirmRecord && recordAdmitPermission && (
        <Card>
          <CheckBox
            checked={draft.isConfirmed ?? false}
            disabled={isLoading}
            onPress={(isConfirmed) => change({ isConfirmed })}
            text={i18nKeys.CLASS_RECORD_IS_CONFIRMED}
          />
        </Card>
      )}
      {loaded && (
        <RecordCreator isShowConfirmRecord={setting.isShowConfirmRecord} record={loaded} />
      )}
    </Page>
  );
}
