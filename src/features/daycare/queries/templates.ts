import { noCacheQueryKeys, useQuery } from '@/core/query';
import {
  getDaycareInputHistoryList,
  getDaycareTeacherTemplateList,
  getInstitutionTemplate,
} from '../api';
import { type DaycareInputHistory, type DaycareTemplate, InputType } from '../types';

const keys = noCacheQueryKeys.daycare;

// The same lists at every drawing: what was chosen from them, or typed, starts afresh with another list.
const noInputs: DaycareInputHistory[] = [];
const noTemplates: DaycareTemplate[] = [];

/** What the teacher has entered before, into all fields. */
export function useInputHistory(teacherId = 0) {
  const { data, isLoading } = useQuery(
    keys.inputHistoryList.toKeyWithArgs(teacherId),
    () => getDaycareInputHistoryList(teacherId),
    { enabled: teacherId !== 0 },
  );
  return { isLoadingInputHistory: isLoading, inputHistoryList: data ?? noInputs };
}

/** The teacher's own templates for a field. */
export function useTeacherTemplateList(inputType: InputType) {
  const { data, isLoading } = useQuery(
    keys.teacherTemplateList.toKeyWithArgs(inputType),
    () => getDaycareTeacherTemplateList(inputType),
    { enabled: inputType !== InputType.none },
  );
  return { isLoadingTeacherTemplate: isLoading, teacherTemplateList: data ?? noTemplates };
}

/** The institution's templates for a field. */
export function useInstitutionTemplate(inputType: InputType) {
  const { data, isLoading } = useQuery(
    keys.institutionTemplateList.toKeyWithArgs(inputType),
    () => getInstitutionTemplate(inputType),
    { enabled: inputType !== InputType.none },
  );
  return { isLoadingInstitutionTemplate: isLoading, institutionTemplateList: data ?? noTemplates };
}
