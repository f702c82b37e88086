import { device } from '@/platform/device';

export const { appName, version, isIos, isAndroid, isTablet } = device;
/** The version with the build number. */
export const fullVersion = `${version}.${device.buildVersion}`;
export const phoneModel = device.model;
export const getPhoneManufacturer = () => device.getManufacturer();

/** "ios", "android" or "web", as the service wants it. */
export const osName = device.os;
export const osVersion = device.osVersion;
export const osDisplayName = isAndroid ? 'Android' : isIos ? 'iOS' : device.os;
/** From this version on notifications need a permission. */
export const isAndroid13OrAbove = isAndroid && Number(osVersion) >= 33;
