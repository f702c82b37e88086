import { trimAllSpace } from '@/common/text';
import { type PrincipalEntry, useInstitutionYear } from '@/core/teacher';
import type { ChopType, TeacherChop } from './types';

interface ChopSources {
  /** Of the record. */
  year: number;
  principalList: readonly PrincipalEntry[];
  teacherChopList: readonly TeacherChop[];
}

/** Whether the institution keeps its classes and principals of the year. */
export function useIsInstitutionYear(year: number) {
  const { startYear, maxYear } = useInstitutionYear();
  return !!startYear && !!maxYear && startYear <= year && year <= maxYear;
}

const isSameName = (one: string | null | undefined, other: string) =>
  trimAllSpace(one ?? '') === trimAllSpace(other);

/** Finds the seal of a name; empty when the person has none. */
export function useFindChop({ year, principalList, teacherChopList }: ChopSources) {
  const isKept = useIsInstitutionYear(year);
  return (chopType: ChopType, name: string): string => {
    if (chopType !== 'principal') {
      return teacherChopList.find((teacher) => isSameName(teacher.name, name))?.chopUrl ?? '';
    }
    const candidates = isKept
      ? principalList.filter((entry) => entry.year === year)
      : principalList.filter((entry) => entry.principalChopUrl).sort((a, b) => a.year - b.year);
    return candidates.find(({ principal }) => isSameName(principal, name))?.principalChopUrl ?? '';
  };
}
