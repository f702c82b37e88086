import { useEffect, useEffectEvent, useState } from 'react';
import { useCameraPermission } from '@/components/permissions';
import { hasBackCamera } from '@/platform/qrCamera';

/** Whether there is a camera that the app may use; unknown until the user has answered. */
export function useCameraAccess(): boolean | undefined {
  const { requestPermission } = useCameraPermission();
  const [isGranted, setIsGranted] = useState<boolean>();

  const ask = useEffectEvent(async () => {
    if (!(await hasBackCamera())) return false;
    let isAllowed = false;
    await requestPermission(() => {
      isAllowed = true;
    });
    return isAllowed;
  });
  useEffect(() => {
    ask().then(setIsGranted, () => setIsGranted(false));
  }, []);
  return isGranted;
}
