import { useContextQuery, useInstitutionBaseInfo } from '@/core/context';

export function useInstitutionName(): string {
  const institution = useInstitutionBaseInfo();
  const { data: shortName } = useContextQuery((context) => context.institution.shortName);
  return shortName ?? institution?.shortName ?? '';
}
