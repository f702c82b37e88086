export type PermissionName =
  | 'notifications'
  | 'camera'
  | 'photos'
  | 'location'
  | 'locationAlways'
  | 'microphone'
  | 'speech';

/** "blocked": refused for good, only the settings of the device can change it. */
export type PermissionStatus = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

export interface Permissions {
  check(permission: PermissionName): Promise<PermissionStatus>;
  request(permission: PermissionName): Promise<PermissionStatus>;
}
