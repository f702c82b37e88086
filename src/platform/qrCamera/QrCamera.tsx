import { CameraView } from 'expo-camera';
import type { QrCameraProps } from './types';

const settings = { barcodeTypes: ['qr' as const] };

/** The picture of the back camera, which reads QR codes as long as it shows. */
export const QrCamera = ({ isTorchOn, onCodes, onError, style }: QrCameraProps) => (
  <CameraView
    barcodeScannerSettings={settings}
    enableTorch={isTorchOn}
    facing="back"
    onBarcodeScanned={({ data }) => onCodes([data])}
    // The system gives no reason of its own.
    onMountError={() => onError('session/camera-cannot-be-opened')}
    style={style}
  />
);
