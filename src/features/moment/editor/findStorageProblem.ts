import type { StorageUsage } from '@/features/fileBox';
import { i18nKeys } from '@/i18n';

const GB = 1024 ** 3;

/** Why so many bytes cannot be stored, as a text key with its values. */
export function findStorageProblem(
  total: number,
  usage: Pick<StorageUsage, 'maxSizeB' | 'totalUsedSizeB'> | undefined,
): [key: string, values?: { size: string }] | undefined {
  if (!usage) return [i18nKeys.QK_SERVER_ERROR];
  if (total > GB) return [i18nKeys.QK_FILE_SIZE_OUT_OF_RANGE, { size: '1GB' }];
  const remaining = usage.maxSizeB - usage.totalUsedSizeB;
  if (remaining <= 0) return [i18nKeys.MOMENT_STORAGE_NO_SPACE_LEFT];
  return total > remaining ? [i18nKeys.MOMENT_STORAGE_SPACE_NOT_ENOUGH] : undefined;
}
