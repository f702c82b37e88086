import { useInstitutionYear } from '@/core/teacher';
import { useTranslate } from '@/i18n';
import { getFieldOf, type TextType } from '../../inputs';
import { useKidDaycareList } from '../../queries';
import { getStageName } from '../../stages';
import { type TabProps, TextTab } from './TextTab';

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
