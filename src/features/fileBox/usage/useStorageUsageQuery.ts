/*
 * Reads the storage figures, under the key that useFileUpload invalidates after a refused check.
 */
import { noCacheQueryKeys, useQuery } from '@/core/query';
import { getInstitutionStorage } from '../api';

export const useStorageUsageQuery = (enabled = true) =>
  useQuery(noCacheQueryKeys.institution.storage.toKey(), getInstitutionStorage, { enabled });
