import { List } from '@/components/List';
import { useInstitutionYear, useTeacherQuery } from '@/core/teacher';
import { useTranslate } from '@/i18n';
import { useInputHistory, useKidDaycareList } from '../../queries';
import { getFieldOf, type TextType } from '../../rules/inputs';
import { getStageName } from '../../rules/stages';
import type { InputType, TemplateChoice } from '../../types';
import { TabAction } from './TabAction';
import { TemplateSelectItem } from './TemplateSelectItem';
import { useTicks } from './useTicks';

export interface TabProps {
  onCancel: () => void;
  onOk: (choices: TemplateChoice[]) => void;
}

interface TextTabProps extends TabProps {
  /** With another list, the ticks are gone. */
  source: unknown;
  rows: (TemplateChoice & { text: string })[];
  isLoading: boolean;
}

/** Texts out of one list, to be ticked. */
function TextTab({ source, rows, isLoading, onCancel, onOk }: TextTabProps) {
  const { ticked, isTicked, toggle } = useTicks(source);
  return (
    <>
      <List
        data={rows.map(({ text, ...choice }) => ({ text, choice, isTicked: isTicked(choice) }))}
        keyExtractor={({ choice }) => String(choice.id)}
        onRefresh={null}
        refreshing={isLoading}
        renderItem={({ item }) => (
          <TemplateSelectItem
            isTicked={item.isTicked}
            onPress={() => toggle(item.choice)}
            text={item.text}
          />
        )}
      />
      <TabAction onCancel={onCancel} onOk={() => onOk(ticked)} />
    </>
  );
}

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

interface TabLastYearProps extends TabProps {
  kidId: number;
  inputType: TextType;
}

/** What the kid's records of former years say there. */
export function TabLastYear({ kidId, inputType, ...actions }: TabLastYearProps) {
  const translate = useTranslate();
  const { workYear = 0 } = useInstitutionYear();
  const { isLoadingKidDaycareList, kidDaycareList } = useKidDaycareList(kidId);
  return (
    <TextTab
      {...actions}
      isLoading={isLoadingKidDaycareList}
      rows={kidDaycareList
        .filter(({ year }) => year < workYear)
        .sort((a, b) => b.stage - a.stage)
        .flatMap(({ id, stage, [getFieldOf(inputType)]: text }) => {
          if (!id) return [];
          const content = text ?? '';
          const shown = `${translate(getStageName(stage))}：${content}`;
          return { id, content, templateType: 'LastYear', text: shown };
        })}
      source={kidDaycareList}
    />
  );
}
