import { useInstitutionTemplate, useTeacherTemplateList } from '../../queries';
import type { InputType } from '../../types';
import { TabAction } from './TabAction';
import { TemplateList } from './TemplateList';
import type { TabProps } from './TextTabs';
import { useTicks } from './useTicks';

interface TabTemplateProps extends TabProps {
  inputType: InputType;
  showInstitutionTemplate: boolean;
  setShowInstitutionTemplate: (isShown: boolean) => void;
}

/** The teacher's own templates for the field, and those of the institution. */
export function TabTemplate({
  inputType,
  showInstitutionTemplate,
  setShowInstitutionTemplate,
  onCancel,
  onOk,
}: TabTemplateProps) {
  const { isLoadingTeacherTemplate, teacherTemplateList } = useTeacherTemplateList(inputType);
  const { isLoadingInstitutionTemplate, institutionTemplateList } =
    useInstitutionTemplate(inputType);
  const { ticked, ...ticks } = useTicks(
    teacherTemplateList,
    institutionTemplateList,
    showInstitutionTemplate,
  );
  return (
    <>
      <TemplateList
        {...ticks}
        inputType={inputType}
        institutionTempateList={institutionTemplateList}
        isLoading={isLoadingTeacherTemplate || isLoadingInstitutionTemplate}
        setShowInstitutionTemplate={setShowInstitutionTemplate}
        showInstitutionTemplate={showInstitutionTemplate}
        teacherTemplateList={teacherTemplateList}
      />
      <TabAction onCancel={onCancel} onOk={() => onOk(ticked)} />
    </>
  );
}
