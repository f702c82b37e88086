/*
 * Loads the list of categories for choosing. While enabled is false, the query does not fetch by
 * itself.
 */
import { noCacheQueryKeys, useQuery } from '@/core/query';
import { getCategoryList } from '../api';

export function useFileCategoriesQuery(enabled = true) {
  const key = noCacheQueryKeys.qkFileBox.getQkCategoryList.toKey();
  const query = useQuery(key, getCategoryList, { enabled });
  const { data: categories, isFetching, error, refetch } = query;
  return { categories, isFetching, error, refetchCategories: refetch };
}
