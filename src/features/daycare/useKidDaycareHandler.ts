import { useState } from 'react';
import { getFieldOf, type TextType } from './inputs';
import { insertTemplates } from './insertTemplates';
import type { DaycareModel, TemplateChoice } from './types';

/** The record as it is being written. Answers come late: each change is one of the newest record. */
export function useKidDaycareHandler(firstModel: DaycareModel) {
  const [upsertModel, setUpsertModel] = useState(firstModel);
  /** Where the caret stands in one of the texts: for the others that means nothing. */
  const [insertIndex, setInsertIndex] = useState<{ type: TextType; index: number }>();
  return {
    upsertModel,
    onChange: (members: Partial<DaycareModel>) =>
      setUpsertModel((last) => ({ ...last, ...members })),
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
