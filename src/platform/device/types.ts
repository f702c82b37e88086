/** Read once when the app starts and constant from then on. */
export interface Device {
  /** "ios", "android" or "web". */
  os: string;
  /** The version of the system; on Android the API level. */
  osVersion: string;
  isIos: boolean;
  isAndroid: boolean;
  isTablet: boolean;
  appName: string;
  version: string;
  buildVersion: string;
  model: string;
  getManufacturer(): string;
}
