import { Platform, Share } from 'react-native';
import type { ShareUrl } from './types';

export const shareUrl: ShareUrl = async (url) => {
  // Android hands over texts alone.
  await Share.share(Platform.OS === 'android' ? { message: url } : { url });
};
