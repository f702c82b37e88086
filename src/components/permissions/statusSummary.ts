import type { PermissionStatus } from '@/platform/permissions/types';

export interface StatusSummary {
  /** Every permission is there, if only in part. */
  granted: boolean;
  denied: boolean;
  unavailable: boolean;
  blocked: boolean;
  limited: boolean;
}

export function handlePermissionStatusRecord(
  record: Readonly<Record<string, PermissionStatus>>,
): StatusSummary {
  const statuses = Object.values(record);
  return {
    granted: statuses.every((status) => status === 'granted' || status === 'limited'),
    denied: statuses.includes('denied'),
    unavailable: statuses.includes('unavailable'),
    blocked: statuses.includes('blocked'),
    limited: statuses.includes('limited'),
  };
}

export const handlePermissionStatus = (status: PermissionStatus) =>
  handlePermissionStatusRecord({ status });
