import { useSelector } from '@/core/store';
import { feedback } from '@/platform/feedback';

/** The settings of the kiosk on this device. */
export const usePunchSettingSelector = () => useSelector(({ punchSetting }) => punchSetting);

/** The sound of presses on the kiosk, which can be muted. */
export function usePunchSound() {
  const { mute } = usePunchSettingSelector();
  return () => {
    if (!mute) feedback.playSound('punch');
  };
}
