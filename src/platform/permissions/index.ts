import { Platform } from 'react-native';
import {
  check,
  checkLocationAccuracy,
  checkNotifications,
  PERMISSIONS,
  request,
  requestLocationAccuracy,
  requestMultiple,
  requestNotifications,
  type Permission,
} from 'react-native-permissions';
import { createQueue } from '../queue';
import type { PermissionName, Permissions } from './types';

const { ANDROID, IOS } = PERMISSIONS;
const isAndroid = Platform.OS === 'android';

/** What the system does not guard is granted, such as Android's own photo picker. */
const systemNames: Partial<Record<PermissionName, Permission>> = isAndroid
  ? {
      camera: ANDROID.CAMERA,
      location: ANDROID.ACCESS_FINE_LOCATION,
      approximateLocation: ANDROID.ACCESS_COARSE_LOCATION,
      microphone: ANDROID.RECORD_AUDIO,
      speech: ANDROID.RECORD_AUDIO,
    }
  : {
      camera: IOS.CAMERA,
      photos: IOS.PHOTO_LIBRARY,
      location: IOS.LOCATION_WHEN_IN_USE,
      approximateLocation: IOS.LOCATION_WHEN_IN_USE,
      microphone: IOS.MICROPHONE,
      speech: IOS.SPEECH_RECOGNITION,
    };

// Android drops a request that comes while the user still answers another.
const inOrder = createQueue();

export const permissions: Permissions = {
  async check(permission) {
    if (permission === 'notifications') return (await checkNotifications()).status;
    const name = systemNames[permission];
    return name ? check(name) : 'granted';
  },
  request: (permission) =>
    inOrder(async () => {
      if (permission === 'notifications') {
        return (await requestNotifications(['alert', 'badge', 'sound'])).status;
      }
      if (isAndroid && permission === 'location') {
        // The precise position alone is never granted.
        const { ACCESS_FINE_LOCATION: fine, ACCESS_COARSE_LOCATION: coarse } = ANDROID;
        return (await requestMultiple([fine, coarse]))[fine];
      }
      const name = systemNames[permission];
      return name ? request(name) : 'granted';
    }),
  checkLocationAccuracy: async () => (isAndroid ? 'full' : checkLocationAccuracy()),
  requestLocationAccuracy: async () =>
    isAndroid ? 'full' : requestLocationAccuracy({ purposeKey: 'NSAccuracyLocation' }),
};
