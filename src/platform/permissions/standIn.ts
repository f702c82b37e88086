import { offerControls } from '../controls';
import type {
  LocationAccuracy,
  PermissionName,
  PermissionControls,
  Permissions,
  PermissionStatus,
} from './types';

interface Fixed {
  status: PermissionStatus;
  answer: PermissionStatus;
}

const fixed = new Map<PermissionName, Fixed>();
let accuracy: LocationAccuracy = 'full';

/** What a test has fixed for a permission; asking changes it as on a phone. */
export const fixedPermissions = {
  check: (permission: PermissionName) => fixed.get(permission)?.status,
  request(permission: PermissionName) {
    const known = fixed.get(permission);
    if (known?.status === 'denied') known.status = known.answer;
    return known?.status;
  },
};

export const locationAccuracy: Pick<
  Permissions,
  'checkLocationAccuracy' | 'requestLocationAccuracy'
> = {
  checkLocationAccuracy: async () => accuracy,
  requestLocationAccuracy: async () => accuracy,
};

const controls: PermissionControls = {
  set(permission, status, answer = status) {
    fixed.set(permission, { status, answer });
  },
  setLocationAccuracy(next) {
    accuracy = next;
  },
};

offerControls('permissions', controls);
