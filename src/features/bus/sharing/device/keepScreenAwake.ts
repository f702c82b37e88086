import { deviceScreen } from '@/platform/screen';

const TAG = 'busSharing';

export const keepScreenAwake = () => void deviceScreen.keepAwake(TAG);
export const letScreenSleep = () => void deviceScreen.letSleep(TAG);
