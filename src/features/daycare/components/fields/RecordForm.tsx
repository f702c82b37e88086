import { FieldGroup } from '@/components/Card';
import type { KidRecord } from '@/core/records/kids';
import type { TextType } from '../../inputs';
import { useApprovedKinderGarden } from '../../queries';
import { type DaycareModel, InputType } from '../../types';
import { useIsInstitutionYear } from '../../useFindChop';
import { KidInfo } from '../KidInfo';
import { ChopFields } from './ChopFields';
import { ClassCodeInput, ClassNameInput } from './ClassFields';
import { DaysInput } from './DaysInput';
import { RemarkField } from './RemarkField';
import { StageSelector } from './StageSelector';
import { SwitchDone } from './SwitchDone';
import { TextFields } from './TextFields';
import { YearSelector } from './YearSelector';

const goals = [InputType.gradeGoal, InputType.personalGoal, InputType.evaluation];
const certifiedTexts = [InputType.kidRelated, InputType.kidAttention, InputType.kidOtherStatus];

interface RecordFormProps {
  kid?: KidRecord;
  model: DaycareModel;
  hasSchoolLeaders: boolean;
  onChange: (members: Partial<DaycareModel>) => void;
  onSelect: (type: TextType) => void;
  onChangeInsertIndex: (type: TextType, index: number) => void;
}

/** All fields of a record. */
export function RecordForm({ kid, model, hasSchoolLeaders, ...handlers }: RecordFormProps) {
  const isCertified = useApprovedKinderGarden();
  const hasClassInfo = useIsInstitutionYear(model.year);
  const { onChange } = handlers;
  return (
    <>
      <FieldGroup>
        <KidInfo kid={kid} />
        <StageSelector stageKey={model.stage} />
        <YearSelector onChangeYear={(year) => onChange({ year })} year={model.year} />
      </FieldGroup>
      <FieldGroup>
        <TextFields {...handlers} model={model} types={goals} />
        <DaysInput model={model} onChange={onChange} />
        <RemarkField model={model} onChange={onChange} />
        {isCertified && <TextFields {...handlers} model={model} types={certifiedTexts} />}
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
