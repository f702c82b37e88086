import { useContextQuery } from '@/core/teacher';

export function useInstitutionColorQuery() {
  return useContextQuery(({ colorSetting }) => colorSetting ?? undefined);
}
