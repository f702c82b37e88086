import { Share as Sheet } from 'react-native';
import { device } from '../device';
import type { Share } from './types';

export const share: Share = {
  async open(url) {
    // Only iOS knows addresses; apps of Android take them as a message.
    await Sheet.share(device.isIos ? { url } : { message: url });
  },
};
