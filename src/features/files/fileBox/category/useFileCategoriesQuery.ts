import { noCacheQueryKeys, useQuery } from '@/core/query';
import { getCategoryList } from '../api';

export function useFileCategoriesQuery() {
  const key = noCacheQueryKeys.qkFileBox.getQkCategoryList.toKey();
  const { data: categories, isFetching, refetch } = useQuery(key, getCategoryList);
  return { categories, isFetching, refetchCategories: refetch };
}
