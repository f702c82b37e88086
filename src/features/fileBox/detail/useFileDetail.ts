/*
 * Loads one file by its id. Without an id the key falls back to 0 and the query is disabled, so
 * nothing is requested.
 */
import { noCacheQueryKeys, useQuery } from '@/core/query';
import { getFileDetail } from '../api';

export function useFileDetail(id?: number) {
  const key = noCacheQueryKeys.qkFileBox.qkFile.toKeyWithArgs(id ?? 0);
  const query = useQuery(key, async () => (id ? getFileDetail(id) : null), {
    enabled: Boolean(id),
  });
  const { data: file, isFetching, error, refetch } = query;
  return { file, isFetching, error, refetch };
}
