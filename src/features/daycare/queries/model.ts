import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { isNil } from '@/common/checks';
import type { DaycareStageKey } from '@/common/constant';
import { safetyTrim } from '@/common/text';
import { noCacheQueryKeys, useQuery } from '@/core/query';
import { useContextQuery } from '@/core/teacher';
import { getKidAttendSum } from '@/features/attendance';
import { getKidRelatedInfo } from '../api';
import {
  buildDefaultDaycareModel,
  calcuateAttendanceStatisticDays,
  getGradeGoal,
  getPrincipalInfo,
} from '../rules/model';
import type { DaycareModel } from '../types';
import { useCheckStage } from '../useCheckStage';
import { useKidDaycareList } from './kid';
import { useKidTeacherList, usePrincipalList } from './people';
import { useSettingStage } from './settings';

interface RecordPlace {
  kidId: number;
  stageKey: DaycareStageKey;
  /** The work year of the record. */
  daycareYear: number;
}

/** The seal is printed wherever there is one, even when its picture is not known. */
const toFlag = (chopUrl?: string | null) => (isNil(chopUrl) ? 0 : 1);

/** Makes a new record of what the service knows already; nothing for a kid without that stage. */
function useBuildDaycareModel({ kidId, stageKey, daycareYear }: RecordPlace) {
  const context = useContextQuery();
  const { checkSelectedStage, checkStageError } = useCheckStage();
  const { loadSettings } = useSettingStage(daycareYear);
  const { isLoadingPrincipalList, principalList } = usePrincipalList();
  const { isLoadingKidTeacherList, defaultGradeLeader, defaultDeputy } = useKidTeacherList({
    kidId,
    year: daycareYear,
  });

  async function buildDaycareModel(): Promise<DaycareModel | undefined> {
    const { institution, teacher } = context.data ?? {};
    if (!institution || !teacher || !(await checkSelectedStage(kidId, stageKey))) return undefined;
    const [kidRelated, attendSum, { settings }] = await Promise.all([
      getKidRelatedInfo({ kidId, year: daycareYear - 1 }),
      getKidAttendSum({ kidId, year: daycareYear, stageKey }),
      loadSettings(),
    ]);
    const { principal, principalChopUrl } = getPrincipalInfo({
      currentYear: daycareYear,
      minYear: institution.startYear,
      maxYear: institution.maxYear,
      principalList,
    });
    return {
      ...buildDefaultDaycareModel({
        kidId,
        year: daycareYear,
        teacherId: teacher.id,
        institutionId: institution.id,
        stageKey,
      }),
      ...calcuateAttendanceStatisticDays(attendSum),
      kidRelated: kidRelated ?? '',
      gradeGoal: getGradeGoal(settings, stageKey),
      principal: principal.trim(),
      principalChopUrl,
      isPrintPrincipalChop: toFlag(principalChopUrl),
      gradeLeader: safetyTrim(defaultGradeLeader?.name),
      gradeLeaderChopUrl: defaultGradeLeader?.chopUrl,
      isPrintGradeLeaderChop: toFlag(defaultGradeLeader?.chopUrl),
      deputy: safetyTrim(defaultDeputy?.name),
      deputyChopUrl: defaultDeputy?.chopUrl,
      isPrintDeputyChop: toFlag(defaultDeputy?.chopUrl),
    };
  }
  return {
    buildDaycareModel,
    buildError: checkStageError,
    isLoadingSources: context.isLoading || isLoadingPrincipalList || isLoadingKidTeacherList,
  };
}

/**
 * The record of the stage as it stands now, or a new one. It stays when it is gone meanwhile: somebody may
 * be typing.
 */
export function useDaycareUpdate(place: RecordPlace) {
  const { kidId, stageKey } = place;
  const { key: opening } = useRoute();
  const [daycareModel, setDaycareModel] = useState<DaycareModel>();
  const records = useKidDaycareList(kidId);
  const saved = records.kidDaycareList.find(({ stage }) => stage === stageKey);
  const { buildDaycareModel, buildError, isLoadingSources } = useBuildDaycareModel(place);
  const isLoadingLists = isLoadingSources || records.isLoadingKidDaycareList;
  const query = useQuery(
    noCacheQueryKeys.daycare.updateStage.toKeyWithArgs(kidId, opening),
    buildDaycareModel,
    // Among records that nobody could read there may be the one of the stage.
    { enabled: !daycareModel && !saved && !isLoadingLists && records.areRecordsKnown },
  );
  const newest = saved ?? daycareModel ?? query.data;
  if (newest && newest !== daycareModel) setDaycareModel(newest);
  return {
    daycareModel,
    isLoadingModel: isLoadingLists || query.isFetching,
    error: records.areRecordsKnown ? (query.error ?? buildError) : records.query.error,
    reload: records.areRecordsKnown ? query.refetch : records.query.refetch,
  };
}
