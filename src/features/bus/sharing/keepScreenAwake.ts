import { deviceScreen } from '@/platform/screen';

const TAG = 'busSharing';

/** A screen that goes dark is no reason to end the sharing. */
const doNothing = () => undefined;

export const keepScreenAwake = () => void deviceScreen.keepAwake(TAG).catch(doNothing);
export const letScreenSleep = () => void deviceScreen.letSleep(TAG).catch(doNothing);
