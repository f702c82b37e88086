import { FieldGroup } from '@/components/Card';
import type { KidRecord } from '@/core/records/kids';
import type { TextType } from '../../inputs';
import { useApprovedKinderGarden } from '../../queries';
import { InputType } from '../../types';
import { useIsInstitutionYear } from '../../useFindChop';
import type { KidDaycareHandler } from '../../useKidDaycareHandler';
import { KidInfo } from '../KidInfo';
import { ChopFields } from './ChopFields';
import { ClassCodeInput, ClassNameInput } from './ClassFields';
import { DaysInput } from './DaysInput';
import { RemarkField } from './RemarkField';
import { StageSelector } from './StageSelector';
import { SwitchDone } from './SwitchDone';
import { TextField } from './TextField';
import { YearSelector } from './YearSelector';

const { gradeGoal, personalGoal, evaluation, kidRelated, kidAttention, kidOtherStatus } = InputType;

interface RecordFormProps {
  kid?: KidRecord;
  hasSchoolLeaders: boolean;
  /** Holds the record. */
  handler: KidDaycareHandler;
  /** Offers ready texts for a field. */
  onSelect: (type: TextType) => void;
}

/** All fields of a record. */
export function RecordForm({ kid, hasSchoolLeaders, handler, onSelect }: RecordFormProps) {
  const { upsertModel: model, onChangeInsertIndex } = handler;
  const isCertified = useApprovedKinderGarden();
  const hasClassInfo = useIsInstitutionYear(model.year);
  const text = { model, onSelect, onChangeInsertIndex };
  return (
    <>
      <FieldGroup>
        <KidInfo kid={kid} />
        <StageSelector stageKey={model.stage} />
        <YearSelector onChangeYear={handler.handleYear} year={model.year} />
      </FieldGroup>
      <FieldGroup>
        <TextField {...text} onChangeText={handler.handleGradeGoal} type={gradeGoal} />
        <TextField {...text} onChangeText={handler.handlePersonalGoal} type={personalGoal} />
        <TextField {...text} onChangeText={handler.handleEvaluation} type={evaluation} />
        <DaysInput model={model} onOk={handler.handleDaysInput} />
        <RemarkField model={model} onChangeText={handler.handleRemark} />
        {isCertified && (
          <>
            <TextField {...text} onChangeText={handler.handleKidRelated} type={kidRelated} />
            <TextField {...text} onChangeText={handler.handleKidAttention} type={kidAttention} />
            <TextField
              {...text}
              onChangeText={handler.handleKidOtherStatus}
              type={kidOtherStatus}
            />
          </>
        )}
      </FieldGroup>
      <FieldGroup>
        <ChopFields
          hasSchoolLeaders={hasSchoolLeaders}
          model={model}
          onChange={handler.handleChop}
        />
      </FieldGroup>
      <FieldGroup>
        <ClassNameInput
          hasClassInfo={hasClassInfo}
          onChangeValue={handler.handleClassName}
          value={model.className}
        />
        <ClassCodeInput
          hasClassInfo={hasClassInfo}
          onChangeValue={handler.handleKidClassCode}
          value={model.kidClassCode}
        />
        <SwitchDone isDone={model.isDone === 1} onSwitchValue={handler.handleIsDone} />
      </FieldGroup>
    </>
  );
}
