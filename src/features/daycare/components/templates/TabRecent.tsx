import { useTeacherQuery } from '@/core/teacher';
import { useInputHistory } from '../../queries';
import type { InputType } from '../../types';
import { type TabProps, TextTab } from './TextTab';

/** What the teacher has typed into the field before. */
export function TabRecent({ inputType, ...actions }: TabProps & { inputType: InputType }) {
  const { data: teacher } = useTeacherQuery();
  const { isLoadingInputHistory, inputHistoryList } = useInputHistory(teacher?.id);
  return (
    <TextTab
      {...actions}
      isLoading={isLoadingInputHistory}
      rows={inputHistoryList
        .filter((input) => input.inputType === inputType)
        .map(({ id, content }) => {
          const text = content ?? '';
          return { id, content: text, templateType: 'Recent', text };
        })}
      source={inputHistoryList}
    />
  );
}
