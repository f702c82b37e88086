import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCameraPermission } from '@/components/permissions';
import { useOnAppStateChange } from '@/core/appState';
import { hasBackCamera, QrCamera } from '@/platform/qrCamera';
import type { QrCameraError } from '@/platform/qrCamera/types';
import { CameraRefused } from './CameraRefused';
import { ScanMarker } from './ScanMarker';

/** Whether there is a camera that the app may use; unknown until the user has answered. */
function useCameraAccess(): boolean | undefined {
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

/** What stands in it shows in the frame for the code. */
interface QrCodeScannerProps extends PropsWithChildren {
  isActive: boolean;
  /** Called again and again as long as a code is in sight. */
  onCodeScanned: (text: string) => void;
}

export function QrCodeScanner({ isActive, onCodeScanned, children }: QrCodeScannerProps) {
  const hasAccess = useCameraAccess();
  const isFocused = useIsFocused();
  const [isTorchOn, setIsTorchOn] = useState(false);
  const [isLost, setIsLost] = useState(false);
  // Another app may have taken the camera, and gives it back when its user returns.
  useOnAppStateChange((state) => {
    if (state === 'active') setIsLost(false);
  });

  function readLast(texts: string[]) {
    const text = texts.at(-1);
    if (text) onCodeScanned(text);
  }
  function loseCamera(error: QrCameraError) {
    if (error.startsWith('session/')) setIsLost(true);
  }
  if (hasAccess === false) return <CameraRefused />;
  return (
    <View style={styles.scanner}>
      {hasAccess && isActive && isFocused && !isLost && (
        <QrCamera
          isTorchOn={isTorchOn}
          onCodes={readLast}
          onError={loseCamera}
          style={StyleSheet.absoluteFill}
        />
      )}
      <ScanMarker flashlightOn={isTorchOn} switchFlashlight={() => setIsTorchOn(!isTorchOn)}>
        {children}
      </ScanMarker>
    </View>
  );
}

const styles = StyleSheet.create({
  scanner: { flex: 1, backgroundColor: 'black' },
});
