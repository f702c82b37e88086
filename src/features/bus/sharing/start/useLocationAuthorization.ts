import { Functionality } from '@/common/constant/functionality';
import { hasInstitutionFunc, useFuncPermission, useInstitutionFuncQuery } from '@/core/teacher';

/** Whether this teacher may share the position of a bus; not before everything about it is known. */
export function useLocationAuthorization(): boolean {
  const { data: hasBusLocation = false } = useInstitutionFuncQuery(hasInstitutionFunc('buspro'));
  const [isAllowed = false] = useFuncPermission([Functionality['アプり位置共有']]);
  return hasBusLocation && isAllowed;
}
