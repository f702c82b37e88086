import { Dimensions } from 'react-native';

const NORMAL_DEVICE_WIDTH = 321;
const LARGE_DEVICE_WIDTH = 768;
const SUPER_LARGE_DEVICE_WIDTH = 1366;

const getIsSmallDevice = (width: number) => width >= 0 && width < NORMAL_DEVICE_WIDTH;

export const Layout = {
  /** Fixed at start: the font sizes depend on it and do not follow a rotation. */
  isSmallDevice: getIsSmallDevice(Dimensions.get('window').width),
  SUPER_LARGE_DEVICE_WIDTH,
  getIsSmallDevice,
  getIsNormalDevice: (width: number) => width >= NORMAL_DEVICE_WIDTH && width < LARGE_DEVICE_WIDTH,
  getIsLargeDevice: (width: number) =>
    width >= LARGE_DEVICE_WIDTH && width < SUPER_LARGE_DEVICE_WIDTH,
  getIsSuperLargeDevice: (width: number) => width >= SUPER_LARGE_DEVICE_WIDTH,
};
