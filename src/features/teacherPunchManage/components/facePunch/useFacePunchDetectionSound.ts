import { useRef } from 'react';
import { playDetectionFailureSound, playDetectionSuccessSound } from '@/features/station';
import { useTeacherPunchLocalSetting } from '@/features/teacherPunch';

type Sound = ReturnType<typeof playDetectionSuccessSound>;

/** The sounds of the camera, which can be muted. */
export function useFacePunchDetectionSound() {
  const { mute } = useTeacherPunchLocalSetting();
  const last = useRef<Sound>(undefined);

  const play = (start: () => Sound) => () => {
    if (!mute) last.current = start();
  };
  return {
    playSuccessSound: play(playDetectionSuccessSound),
    playFailureSound: play(playDetectionFailureSound),
    stopSound() {
      last.current?.stop();
      last.current?.release();
      last.current = undefined;
    },
  };
}
