import { FieldGroup } from '@/components/Card';
import type { KidRecord } from '@/core/records/kids';
import { i18nKeys } from '@/i18n';
import { useApprovedKinderGarden } from '../../queries';
import type { TextType } from '../../rules/inputs';
import { getStageName } from '../../rules/stages';
import { type DaycareModel, InputType } from '../../types';
import { useIsInstitutionYear } from '../../useFindChop';
import { ClassInfo } from '../detail/rows';
import { KidInfo } from '../KidInfo';
import { ChopFields } from './ChopFields';
import { ClassCodeInput, ClassNameInput, SwitchDone } from './ClassFields';
import { DaysInput } from './DaysInput';
import { RemarkField, TextField } from './TextFields';
import { YearSelector } from './YearSelector';

const { gradeGoal, personalGoal, evaluation, kidRelated, kidAttention, kidOtherStatus } = InputType;

interface RecordFormProps {
  kid?: KidRecord;
  hasSchoolLeaders: boolean;
  model: DaycareModel;
  onChange: (members: Partial<DaycareModel>) => void;
  /** Offers ready texts for a field. */
  onSelect: (type: TextType) => void;
  onChangeInsertIndex: (type: TextType, index: number) => void;
}

/** All fields of a record. */
export function RecordForm({ kid, hasSchoolLeaders, ...record }: RecordFormProps) {
  const { model, onChange } = record;
  const isCertified = useApprovedKinderGarden();
  const hasClassInfo = useIsInstitutionYear(model.year);
  return (
    <>
      <FieldGroup>
        <KidInfo kid={kid} />
        <ClassInfo label={i18nKeys.DAYCARE_STAGE_STAGE_LABEL} text={getStageName(model.stage)} />
        <YearSelector onChangeYear={(year) => onChange({ year })} year={model.year} />
      </FieldGroup>
      <FieldGroup>
        <TextField {...record} type={gradeGoal} />
        <TextField {...record} type={personalGoal} />
        <TextField {...record} type={evaluation} />
        <DaysInput model={model} onOk={onChange} />
        <RemarkField model={model} onChangeText={(remark) => onChange({ remark })} />
        {isCertified && (
          <>
            <TextField {...record} type={kidRelated} />
            <TextField {...record} type={kidAttention} />
            <TextField {...record} type={kidOtherStatus} />
          </>
        )}
      </FieldGroup>
      <FieldGroup>
        <ChopFields hasSchoolLeaders={hasSchoolLeaders} model={model} onChange={onChange} />
      </FieldGroup>
      <FieldGroup>
        <ClassNameInput
          hasClassInfo={hasClassInfo}
          onChangeValue={(className) => onChange({ className })}
          value={model.className}
        />
        <ClassCodeInput
          hasClassInfo={hasClassInfo}
          onChangeValue={(kidClassCode) => onChange({ kidClassCode })}
          value={model.kidClassCode}
        />
        <SwitchDone
          isDone={model.isDone === 1}
          onSwitchValue={(isDone) => onChange({ isDone: isDone ? 1 : 0 })}
        />
      </FieldGroup>
    </>
  );
}
