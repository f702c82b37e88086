import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOnAppStateChange } from '@/core/appState';
import { QrCamera } from '@/platform/qrCamera';
import type { QrCameraError } from '@/platform/qrCamera/types';
import { CameraRefused } from './CameraRefused';
import { ScanMarker } from './ScanMarker';
import { useCameraAccess } from './useCameraAccess';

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

const styles = StyleSheet.create({ scanner: { flex: 1, backgroundColor: 'black' } });
