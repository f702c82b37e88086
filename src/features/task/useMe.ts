import { useInstitutionBaseInfo } from '@/core/teacher';

/** The id under which the board knows the teacher. */
export const useMe = (): number => useInstitutionBaseInfo()?.teacherId ?? 0;
