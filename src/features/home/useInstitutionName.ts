import { useContextQuery, useInstitutionBaseInfo } from '@/core/teacher';

export function useInstitutionName(): string {
  const institution = useInstitutionBaseInfo();
  const { data: shortName } = useContextQuery((context) => context.institution.shortName);
  return shortName ?? institution?.shortName ?? '';
}
