import Constants from 'expo-constants';
import type { Device } from './types';

/** The shorter side from which a screen counts as a tablet's. */
const TABLET_SIDE = 600;

const [, browser = 'Browser', browserVersion = ''] =
  navigator.userAgent.match(/(Edg|Firefox|Chrome|Version)\/([\d.]+)/) ?? [];

export const device: Device = {
  os: 'web',
  osVersion: browserVersion,
  isIos: false,
  isAndroid: false,
  isTablet: Math.min(screen.width, screen.height) >= TABLET_SIDE,
  appName: Constants.expoConfig?.name ?? '',
  version: Constants.expoConfig?.version ?? '',
  buildVersion: process.env.EXPO_PUBLIC_BUILD_NUMBER ?? '1',
  model: browser.replace('Version', 'Safari').replace('Edg', 'Edge'),
  getManufacturer: () => navigator.vendor,
};
