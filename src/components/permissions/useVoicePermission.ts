import { usePermission } from './usePermission';

/** Its caller words the refusal. */
export function useVoicePermission() {
  const { isIOS, isAvailable, request, alertAndOpenSetting } = usePermission();
  return {
    isIOS,
    alertAndOpenSetting,
    checkAvailable: () => isAvailable('microphone'),
    requestPermission: () => request('microphone'),
  };
}
