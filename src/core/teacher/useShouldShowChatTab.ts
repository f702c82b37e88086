import { TeacherType } from '@/common/constant/institution';
import { hasInstitutionFunc, useInstitutionFuncQuery } from './settings';
import type { TeacherContext } from './types';
import { useContextQuery } from './useContextQuery';

const hasChat = hasInstitutionFunc('chat');

const mayChat = ({ teacher }: TeacherContext) =>
  Boolean(teacher && !TeacherType.isSupportTeacher(teacher.type));

/** Hidden until both answers are there, so that a support teacher never loads the chat. */
export function useShouldShowChatTab(): boolean {
  const { data: isSwitchedOn = false } = useInstitutionFuncQuery(hasChat);
  const { data: isAllowed = false } = useContextQuery(mayChat);
  return isSwitchedOn && isAllowed;
}
