import { feedback } from '@/platform/feedback';

export const playButtonPressSound = () => feedback.playSound('button');

export const playDetectionSuccessSound = () => feedback.playSound('detection-success');

export const playDetectionFailureSound = () => feedback.playSound('detection-failure');
