import { permissions } from '@/platform/permissions';
import type { PermissionName, PermissionStatus } from '@/platform/permissions/types';
import { handlePermissionStatusRecord } from './statusSummary';

export type PermissionRequestResult = 'granted' | 'denied' | 'unavailable';

/** One permission or several at once. */
export type Asked = PermissionName | readonly PermissionName[];

async function summarise(asked: Asked, read: (name: PermissionName) => Promise<PermissionStatus>) {
  const names = typeof asked === 'string' ? [asked] : asked;
  const statuses = await Promise.all(names.map(async (name) => [name, await read(name)] as const));
  return handlePermissionStatusRecord(Object.fromEntries(statuses));
}

export const isAvailable = async (asked: Asked) =>
  !(await summarise(asked, permissions.check)).unavailable;

/** Asks the user only for what is still missing. */
export async function request(asked: Asked): Promise<PermissionRequestResult> {
  const known = await summarise(asked, permissions.check);
  if (known.unavailable) return 'unavailable';
  if (known.granted) return 'granted';
  return (await summarise(asked, permissions.request)).granted ? 'granted' : 'denied';
}
