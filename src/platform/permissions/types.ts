export type PermissionName =
  | 'notifications'
  | 'camera'
  | 'photos'
  /** The precise position, while the app is in use. */
  | 'location'
  /** At least a rough position; only Android keeps the two apart. */
  | 'approximateLocation'
  | 'microphone'
  | 'speech';

/** "blocked": refused for good, only the settings of the device can change it. */
export type PermissionStatus = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

export type LocationAccuracy = 'full' | 'reduced';

export interface Permissions {
  /** Never asks the user. */
  check(permission: PermissionName): Promise<PermissionStatus>;
  /** Several requests ask one after another. */
  request(permission: PermissionName): Promise<PermissionStatus>;
  /** On iOS the user may give no more than a rough position. */
  checkLocationAccuracy(): Promise<LocationAccuracy>;
  /** Asks for the precise position until the app is closed. */
  requestLocationAccuracy(): Promise<LocationAccuracy>;
}

export interface PermissionControls {
  /** Fixes what the user has answered, or will answer when the state is "denied". */
  set(permission: PermissionName, status: PermissionStatus, answer?: PermissionStatus): void;
  setLocationAccuracy(accuracy: LocationAccuracy): void;
}
