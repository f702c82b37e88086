import { useSelector } from '@/core/store';

/** The settings of the kiosk on this device. */
export const usePunchSettingSelector = () => useSelector(({ punchSetting }) => punchSetting);
