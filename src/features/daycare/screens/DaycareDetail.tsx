import { useState } from 'react';
import { Functionality } from '@/common/constant';
import { FieldGroup } from '@/components/Card';
import { HeaderOperation } from '@/components/Dropdown';
import { Failure, Loading, ReloadLine, Retry } from '@/components/LoadState';
import { Page } from '@/components/Page';
import { RightComponent } from '@/components/ScreenHeader';
import { colors } from '@/components/tokens';
import { useRouteParams } from '@/core/navigation';
import { useFuncPermission } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { DetailDialogs } from '../components/detail/DetailDialogs';
import { RecordRows } from '../components/detail/RecordRows';
import { StageInfo, YearInfo } from '../components/detail/rows';
import { KidInfo } from '../components/KidInfo';
import { useClassInfo, useKidInfo, useKidStageList, useSelectedStage } from '../queries';
import { useRecordActions } from '../useRecordActions';

const editRight = [Functionality['指導要録_編集']];

/** A kid's record of one stage, to be read, written or deleted. */
export function DaycareDetail() {
  const { kidId, stageKey: firstStageKey } = useRouteParams<'daycareDetail'>();
  const [mayEdit = false] = useFuncPermission(editRight);
  const [stageKey, setStageKey] = useState(firstStageKey);
  const { kidInfo } = useKidInfo({ kidId });
  const { kidStageList, isLoadingKidStageList, areRecordsKnown, sources } = useKidStageList(kidId);
  const selectedStage = useSelectedStage({ stageKey, stageList: kidStageList, kidInfo });
  const record = selectedStage?.daycareModel;
  const year = record?.year ?? selectedStage?.stageYear ?? 0;
  const { classInfo, isLoadingClassInfo } = useClassInfo({ kidId, year });
  const actions = useRecordActions({ kidId, kidName: kidInfo?.name, selectedStage });
  const isLoading = isLoadingKidStageList || isLoadingClassInfo;
  const isBusy = isLoading || actions.isBusy;
  const failed = sources.filter(({ isError, isFetching }) => isError && !isFetching);
  const [firstFailed] = failed;
  // A kid may have a record, or a stage, that could not be read.
  const mayCreate = !isBusy && areRecordsKnown && (!firstFailed || selectedStage !== undefined);
  const reload = () => failed.forEach(({ refetch }) => refetch());

  const action = record ? (
    <HeaderOperation
      config={[
        { key: 'edit', label: i18nKeys.DAYCARE_EDIT_BTN_TEXT, onPress: actions.edit },
        {
          key: 'delete',
          label: i18nKeys.QK_DELETE,
          textStyle: { color: colors.text.delete },
          onPress: actions.askToDelete,
        },
      ]}
      isLoading={isBusy}
    />
  ) : (
    <RightComponent
      disabled={!mayCreate}
      onPress={actions.create}
      title={i18nKeys.DAYCARE_ADD_BTN_TEXT}
    />
  );
  return (
    <Page
      disabledGoBack={actions.isDeleting}
      rightComponent={mayEdit && action}
      title={i18nKeys.QK_DAYCARE}
    >
      {isLoading && !selectedStage ? (
        <Loading />
      ) : firstFailed && !kidInfo ? (
        <Failure error={firstFailed.error} onRetry={reload} />
      ) : (
        <>
          {firstFailed && <Retry onRetry={reload} />}
          {/* Beside a record the menu waits by itself. */}
          {isBusy && !(record && mayEdit) && <ReloadLine />}
          <FieldGroup>
            <KidInfo kid={kidInfo} />
            {selectedStage && (
              <>
                <StageInfo
                  onChangeStageKey={setStageKey}
                  stageKey={selectedStage.stageKey}
                  stageList={kidStageList}
                />
                <YearInfo year={year} />
              </>
            )}
          </FieldGroup>
          {areRecordsKnown && <RecordRows classInfo={classInfo} record={record} />}
        </>
      )}
      <DetailDialogs {...actions.dialogs} />
    </Page>
  );
}
