import type { Device } from './types';

export const device: Device = {
  os: 'ios',
  osVersion: '18.5',
  isIos: true,
  isAndroid: false,
  isTablet: false,
  appName: 'Quendolark-T',
  version: '1.0.0',
  buildVersion: '1',
  model: 'iPhone 15',
  getManufacturer: () => 'Apple',
};
