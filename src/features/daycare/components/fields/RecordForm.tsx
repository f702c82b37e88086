import { FieldGroup } from '@/components/Card';
import type { KidRecord } from '@/core/records/kids';
import { useInstitutionYear } from '@/core/teacher';
import { i18nKeys, useTranslate } from '@/i18n';
import { useApprovedKinderGarden } from '../../queries';
import { getStageName } from '../../stages';
import { type DaycareModel, InputType } from '../../types';
import { useIsInstitutionYear } from '../../useFindChop';
import { ChoiceRow } from '../ChoiceRow';
import { ClassInfo } from '../detail/rows';
import { KidInfo } from '../KidInfo';
import { ChopFields } from './ChopFields';
import { ClassFields } from './ClassFields';
import { DaysFields } from './DaysFields';
import { RemarkField } from './RemarkField';
import { SwitchDone } from './SwitchDone';
import { TextFields } from './TextFields';

const goals = [InputType.gradeGoal, InputType.personalGoal, InputType.evaluation];
const certifiedTexts = [InputType.kidRelated, InputType.kidAttention, InputType.kidOtherStatus];

interface RecordFormProps {
  kid?: KidRecord;
  model: DaycareModel;
  hasSchoolLeaders: boolean;
  onChange: (members: Partial<DaycareModel>) => void;
  onSelect: (inputType: Exclude<InputType, 0>) => void;
  onChangeInsertIndex: (inputType: Exclude<InputType, 0>, index: number) => void;
}

/** All fields of a record. */
export function RecordForm({ kid, model, hasSchoolLeaders, ...handlers }: RecordFormProps) {
  const translate = useTranslate();
  const isCertified = useApprovedKinderGarden();
  const { workYear, maxYear } = useInstitutionYear();
  const hasClassInfo = useIsInstitutionYear(model.year);
  const { onChange } = handlers;
  const yearList =
    workYear && maxYear
      ? Array.from({ length: maxYear - workYear + 7 }, (_, index) => workYear - 6 + index)
      : [];
  return (
    <>
      <FieldGroup>
        <KidInfo kid={kid} />
        <ClassInfo label={i18nKeys.DAYCARE_STAGE_STAGE_LABEL} text={getStageName(model.stage)} />
        <ChoiceRow
          label={i18nKeys.DAYCARE_DETAIL_TITLE_YEAR}
          onChange={(year) => onChange({ year })}
          options={yearList.map((year) => ({
            value: year,
            label: `${year}${translate(i18nKeys.DAYCARE_STAGE_YEAR_LABEL)}`,
            testID: String(year),
          }))}
          value={model.year}
        />
      </FieldGroup>
      <FieldGroup>
        <TextFields {...handlers} model={model} types={goals} />
        <DaysFields model={model} onChange={onChange} />
        <RemarkField model={model} onChange={onChange} />
        {isCertified && <TextFields {...handlers} model={model} types={certifiedTexts} />}
      </FieldGroup>
      <FieldGroup>
        <ChopFields hasSchoolLeaders={hasSchoolLeaders} model={model} onChange={onChange} />
      </FieldGroup>
      <FieldGroup>
        <ClassFields
          className={model.className}
          hasClassInfo={hasClassInfo}
          kidClassCode={model.kidClassCode}
          onChange={onChange}
        />
        <SwitchDone
          isDone={model.isDone === 1}
          onSwitchValue={(isDone) => onChange({ isDone: isDone ? 1 : 0 })}
        />
      </FieldGroup>
    </>
  );
}
