import { Platform } from 'react-native';
import { sleep } from '@/common/async';

/** A little longer than iOS takes for it. */
const SLIDE = 500;

/**
 * iOS gives what was chosen while its window is still sliding away, and loses any window of the app that
 * opens meanwhile, such as the one that crops a photo.
 */
export const untilPickerHasGone = async () => {
  if (Platform.OS === 'ios') await sleep(SLIDE);
};
