import { fixedPermissions, locationAccuracy } from './standIn';
import type { Permissions } from './types';

export const permissions: Permissions = {
  check: async (permission) => fixedPermissions.check(permission) ?? 'granted',
  request: async (permission) => fixedPermissions.request(permission) ?? 'granted',
  ...locationAccuracy,
};
