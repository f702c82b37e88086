import { useState } from 'react';
import { getFieldOf, type TextType } from './inputs';
import { insertTemplates } from './insertTemplates';
import type { DaycareDays, DaycareModel, TemplateChoice } from './types';

/** The record as it is being written. Answers come late: each change is one of the newest record. */
export function useKidDaycareHandler(firstModel: DaycareModel) {
  const [upsertModel, setUpsertModel] = useState(firstModel);
  /** Where the caret stands in one of the texts: for the others that means nothing. */
  const [insertIndex, setInsertIndex] = useState<{ type: TextType; index: number }>();
  const change = (members: Partial<DaycareModel>) =>
    setUpsertModel((last) => ({ ...last, ...members }));
  return {
    upsertModel,
    handleYear: (year: number) => change({ year }),
    handleGradeGoal: (gradeGoal: string) => change({ gradeGoal }),
    handlePersonalGoal: (personalGoal: string) => change({ personalGoal }),
    handleEvaluation: (evaluation: string) => change({ evaluation }),
    handleDaysInput: (days: DaycareDays) => change(days),
    handleRemark: (remark: string) => change({ remark }),
    handleKidRelated: (kidRelated: string) => change({ kidRelated }),
    handleKidAttention: (kidAttention: string) => change({ kidAttention }),
    handleKidOtherStatus: (kidOtherStatus: string) => change({ kidOtherStatus }),
    /** Takes the name, the seal and the flag of one who signs. */
    handleChop: change,
    handleClassName: (className: string) => change({ className }),
    handleKidClassCode: (kidClassCode: number) => change({ kidClassCode }),
    handleIsDone: (isDone: boolean) => change({ isDone: isDone ? 1 : 0 }),
    onChangeInsertIndex: (type: TextType, index: number) => setInsertIndex({ type, index }),
    handleSelectedTemplates(type: TextType, choices: TemplateChoice[]) {
      const field = getFieldOf(type);
      const position = insertIndex?.type === type ? insertIndex.index : undefined;
      const texts = choices.map(({ content }) => content);
      setUpsertModel((last) => ({
        ...last,
        [field]: insertTemplates(last[field] ?? '', texts, position),
      }));
      setInsertIndex(undefined);
    },
  };
}

export type KidDaycareHandler = ReturnType<typeof useKidDaycareHandler>;
