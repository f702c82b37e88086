import { usePermission } from './usePermission';

export function useCameraPermission() {
  const { isIOS, request, alertAndOpenSetting } = usePermission();

  /** Opens what needs the camera, or tells the user where to allow it. */
  async function requestPermission(onGranted: () => void) {
    const result = await request('camera');
    if (result === 'granted') onGranted();
    if (result === 'denied') alertAndOpenSetting();
  }

  return { isIOS, alertAndOpenSetting, requestPermission };
}
