import type { DaycareStageKey } from '@/common/constant';
import { i18nKeys, useTranslate } from '@/i18n';
import type { KidStage } from '../../types';
import { ChoiceRow } from '../ChoiceRow';
import { ClassInfo } from './rows';

interface StageInfoProps {
  stageList: KidStage[];
  stageKey: DaycareStageKey;
  onChangeStageKey: (stageKey: DaycareStageKey) => void;
}

/** Leads to the kid's other records. */
export const StageInfo = ({ stageList, stageKey, onChangeStageKey }: StageInfoProps) => (
  <ChoiceRow
    label={i18nKeys.DAYCARE_STAGE_STAGE_LABEL}
    onChange={onChangeStageKey}
    options={stageList.map((stage) => ({ value: stage.stageKey, label: stage.stageName }))}
    value={stageKey}
  />
);

export function YearInfo({ year }: { year: number }) {
  const translate = useTranslate();
  return (
    <ClassInfo
      label={i18nKeys.DAYCARE_DETAIL_TITLE_YEAR}
      text={`${year}${translate(i18nKeys.DAYCARE_STAGE_YEAR_LABEL)}`}
    />
  );
}
