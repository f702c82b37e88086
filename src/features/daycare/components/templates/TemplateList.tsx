import { customLeftPad } from '@/common/text';
import { List } from '@/components/List';
import { useNavigation } from '@/core/navigation';
import { getMaxTeacherTemplateCode, MAX_CODE_LENGTH } from '../../rules/inputs';
import type { DaycareTemplate, InputType, TemplateChoice } from '../../types';
import { TemplateAddItem, TemplateEmptyItem, TemplateSwitchItem } from './headItems';
import { TemplateSelectItem } from './TemplateSelectItem';

type TemplateListRow =
  | { displayType: 'add' | 'switch' | 'empty'; id: string }
  | ({ displayType: 'teacher' | 'institution'; isTicked: boolean } & DaycareTemplate);

interface TemplateListProps {
  inputType: InputType;
  isLoading: boolean;
  teacherTemplateList: DaycareTemplate[];
  institutionTempateList: DaycareTemplate[];
  showInstitutionTemplate: boolean;
  setShowInstitutionTemplate: (isShown: boolean) => void;
  isTicked: (choice: TemplateChoice) => boolean;
  toggle: (choice: TemplateChoice) => void;
}

const toChoice = (displayType: 'teacher' | 'institution', { id, content }: DaycareTemplate) =>
  ({
    id,
    content,
    templateType: displayType === 'teacher' ? 'TeacherTemplate' : 'InstitutionTemplate',
  }) satisfies TemplateChoice;

/** The templates, each group below its head. */
export function TemplateList({
  inputType,
  isLoading,
  teacherTemplateList,
  institutionTempateList,
  showInstitutionTemplate,
  setShowInstitutionTemplate,
  isTicked,
  toggle,
}: TemplateListProps) {
  const navigation = useNavigation();

  const toRows = (
    displayType: 'teacher' | 'institution',
    templates: DaycareTemplate[],
  ): TemplateListRow[] =>
    templates.length > 0
      ? templates.map((template) => ({
          ...template,
          displayType,
          isTicked: isTicked(toChoice(displayType, template)),
        }))
      : [{ displayType: 'empty', id: displayType }];

  const rows: TemplateListRow[] = [
    { displayType: 'add', id: '' },
    ...toRows('teacher', teacherTemplateList),
    { displayType: 'switch', id: '' },
    ...(showInstitutionTemplate ? toRows('institution', institutionTempateList) : []),
  ];

  function draw(row: TemplateListRow) {
    switch (row.displayType) {
      case 'add': {
        const maxCode = getMaxTeacherTemplateCode(teacherTemplateList);
        const add = () => navigation.navigate('teacherTemplate', { inputType, maxCode });
        return <TemplateAddItem onPress={add} />;
      }
      case 'switch':
        return (
          <TemplateSwitchItem
            onChangeSwitchValue={setShowInstitutionTemplate}
            showTopBorder={teacherTemplateList.length > 0}
            switchValue={showInstitutionTemplate}
          />
        );
      case 'empty':
        return <TemplateEmptyItem />;
      default: {
        const { id: templateId, displayType } = row;
        const edit = () => navigation.navigate('teacherTemplate', { inputType, templateId });
        return (
          <TemplateSelectItem
            code={customLeftPad(row.code, MAX_CODE_LENGTH)}
            isTicked={row.isTicked}
            onGotoDetail={displayType === 'teacher' ? edit : undefined}
            onPress={() => toggle(toChoice(displayType, row))}
            text={row.content}
          />
        );
      }
    }
  }
  return (
    <List
      data={rows}
      getItemType={({ displayType }) => displayType}
      keyExtractor={({ displayType, id }) => `${displayType} ${id}`}
      onRefresh={null}
      refreshing={isLoading}
      renderItem={({ item }) => draw(item)}
    />
  );
}
