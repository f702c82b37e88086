import { applicationName, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { deviceType, DeviceType, manufacturer, modelName } from 'expo-device';
import { Platform } from 'react-native';
import type { Device } from './types';

export const device: Device = {
  os: Platform.OS,
  osVersion: String(Platform.Version),
  isIos: Platform.OS === 'ios',
  isAndroid: Platform.OS === 'android',
  isTablet: deviceType === DeviceType.TABLET,
  appName: applicationName ?? '',
  version: nativeApplicationVersion ?? '',
  buildVersion: nativeBuildVersion ?? '',
  model: modelName ?? '',
  getManufacturer: () => manufacturer ?? '',
};
