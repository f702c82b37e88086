import { useContextQuery } from '@/core/context';

export function useInstitutionColorQuery() {
  return useContextQuery(({ colorSetting }) => colorSetting);
}
