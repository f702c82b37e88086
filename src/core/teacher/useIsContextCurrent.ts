import { useInstitutionBaseInfo } from './settings';
import { useContextQuery } from './useContextQuery';

/**
 * False while the context is not there, and for the moment after a change of the institution in which
 * the cache still holds the data of the former one.
 */
export function useIsContextCurrent(): boolean {
  const institution = useInstitutionBaseInfo();
  const { data: institutionId } = useContextQuery((context) => context.institution.id);
  return institutionId !== undefined && institutionId === institution?.id;
}
