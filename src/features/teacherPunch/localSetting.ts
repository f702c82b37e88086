import { useSelector } from '@/core/store';
import { playButtonPressSound } from '@/features/station';

/** How this device serves as the staff's station. */
export const useTeacherPunchLocalSetting = () => useSelector((state) => state.teacherPunchSetting);

/** The sound of a press on the station, which can be muted. */
export function useTeacherPunchSound() {
  const { mute } = useTeacherPunchLocalSetting();
  return () => {
    if (!mute) playButtonPressSound();
  };
}
