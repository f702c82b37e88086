import { Functionality } from '@/common/constant/functionality';
import { useContextQuery } from './useContextQuery';

const NO_FUNCTIONALITIES: number[] = [];

/** The ids of what the teacher may do, or what the reader makes of them. */
export function useFunctionalitiesQuery<Selected = number[]>(
  select?: (functionalityIds: number[]) => Selected,
) {
  return useContextQuery(({ teacherFunctionalityIds: ids }) =>
    // Without a selection, Selected is the list's own type.
    select ? select(ids) : (ids as Selected & typeof ids),
  );
}

/** For each permission whether the teacher has it; none while the context is not there. */
export function useFuncPermission(functionalityIds: readonly number[]): boolean[] {
  const { data = NO_FUNCTIONALITIES } = useFunctionalitiesQuery();
  return functionalityIds.map((id) => data.includes(id));
}

/** Whether the teacher sees all classes or all groups, and so the data of every kid. */
export function useHasAllKidDataPermissionQuery() {
  const { data = false, isLoading } = useFunctionalitiesQuery(
    (ids) =>
      ids.includes(Functionality['すべてのクラス_にアクセス可能']) ||
      ids.includes(Functionality['すべてのグループ_にアクセス可能']),
  );
  return { hasAllKidDataPermission: data, isLoading };
}
