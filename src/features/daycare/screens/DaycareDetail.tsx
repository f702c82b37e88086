import { useState } from 'react';
import { Functionality } from '@/common/constant';
import { FieldGroup } from '@/components/Card';
import { Dropdown } from '@/components/Dropdown';
import { FloatingSpinner } from '@/components/FloatingSpinner';
import { Loading, Retry } from '@/components/LoadState';
import { Page } from '@/components/Page';
import { RightComponent } from '@/components/ScreenHeader';
import { colors } from '@/components/tokens';
import { useToday } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useFuncPermission, useInstitutionYear } from '@/core/teacher';
import { i18nKeys, useTranslate } from '@/i18n';
import { ChoiceRow } from '../components/ChoiceRow';
import { DetailDialogs } from '../components/detail/DetailDialogs';
import { RecordRows } from '../components/detail/RecordRows';
import { ClassInfo } from '../components/detail/rows';
import { KidInfo } from '../components/KidInfo';
import { useClassInfo, useKidInfo, useKidStageList } from '../queries';
import { selectStage } from '../stages';
import { useRecordActions } from '../useRecordActions';

const editRight = [Functionality['指導要録_編集']];

const DAYCARE_UPDATE_ITEMS = [
  { key: 'edit', label: i18nKeys.DAYCARE_EDIT_BTN_TEXT },
  { key: 'delete', label: i18nKeys.QK_DELETE, textStyle: { color: colors.text.delete } },
];

/** A kid's record of one stage, to be read, written or deleted. */
export function DaycareDetail() {
  const { kidId, stageKey: firstStageKey } = useRouteParams<'daycareDetail'>();
  const translate = useTranslate();
  const today = useToday();
  const { workYear } = useInstitutionYear();
  const [mayEdit = false] = useFuncPermission(editRight);
  const [stageKey, setStageKey] = useState(firstStageKey);
  const { kidInfo } = useKidInfo({ kidId });
  const { kidStageList, isLoadingKidStageList, areRecordsKnown, sources } = useKidStageList(kidId);
  const selectedStage = selectStage({
    stageKey,
    stageList: kidStageList,
    workYear,
    kid: kidInfo,
    today,
  });
  const record = selectedStage?.daycareModel;
  const year = record?.year ?? selectedStage?.stageYear ?? 0;
  const { classInfo, isLoadingClassInfo } = useClassInfo({ kidId, year });
  const actions = useRecordActions({ kidId, kidName: kidInfo?.name, selectedStage });
  const isLoading = isLoadingKidStageList || isLoadingClassInfo;
  const isBusy = isLoading || actions.isBusy;
  const failed = sources.filter(({ isError, isFetching }) => isError && !isFetching);

  const action = record ? (
    <Dropdown
      data={DAYCARE_UPDATE_ITEMS}
      icon="more"
      onItemPress={({ key }) => {
        if (isBusy) return;
        if (key === 'edit') actions.edit();
        else actions.askToDelete();
      }}
      showCheckIcon={false}
      type="icon"
    />
  ) : (
    <RightComponent
      disabled={isBusy || !areRecordsKnown}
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
      {failed.length > 0 && <Retry onRetry={() => failed.forEach(({ refetch }) => refetch())} />}
      {isLoading && !selectedStage ? (
        <Loading />
      ) : (
        <>
          {isBusy && <FloatingSpinner />}
          <FieldGroup>
            <KidInfo kid={kidInfo} />
            {selectedStage && (
              <>
                <ChoiceRow
                  label={i18nKeys.DAYCARE_STAGE_STAGE_LABEL}
                  onChange={setStageKey}
                  options={kidStageList.map(({ stageKey: value, stageName: label }) => ({
                    value,
                    label,
                  }))}
                  value={selectedStage.stageKey}
                />
                <ClassInfo
                  label={i18nKeys.DAYCARE_DETAIL_TITLE_YEAR}
                  text={`${year}${translate(i18nKeys.DAYCARE_STAGE_YEAR_LABEL)}`}
                />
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
