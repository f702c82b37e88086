import { feedback } from '@/platform/feedback';
import { usePunchSettingSelector } from '../usePunchSettingSelector';

/** Plays once. Whoever keeps the handle may end the sound early. */
export const playSound = feedback.playSound;

function playPunchSound() {
  playSound('punch');
}

export function playButtonPressSound() {
  playSound('button');
}

export const playDetectionSuccessSound = () => playSound('detection-success');

export const playDetectionFailureSound = () => playSound('detection-failure');

/** The sound of presses on the kids' kiosk, which can be muted. */
export function usePunchSound() {
  const { mute } = usePunchSettingSelector();
  return () => {
    if (!mute) playPunchSound();
  };
}
