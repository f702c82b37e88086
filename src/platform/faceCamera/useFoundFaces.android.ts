import { useEffect, useState } from 'react';
import { createFaceDetectorOutput } from 'react-native-vision-camera-face-detector';
import { crashReports } from '../crashReports';
import { createListeners } from '../listeners';
import type { FoundFace, FoundFacesOptions } from './faces';

function createOutput(lensType: FoundFacesOptions['lensType']) {
  const listeners = createListeners<[FoundFace[]]>();
  const output = createFaceDetectorOutput({
    cameraFacing: lensType,
    trackingEnabled: true,
    // In the coordinates of the camera.
    autoMode: true,
    onFacesDetected: (faces) =>
      listeners.tell(
        faces.map(({ trackingId = 0, pitchAngle, yawAngle, bounds }) => ({
          trackId: trackingId,
          angleX: pitchAngle,
          angleY: yawAngle,
          box: bounds,
        })),
      ),
    onError: (error) => crashReports.log(`face camera: ${String(error)}`),
  });
  return { output, listeners };
}

/** The output of the camera that finds faces. The package's own hook makes a new one at each redraw. */
export function useFoundFaces({ lensType, onFaces }: FoundFacesOptions) {
  const [{ output, listeners }] = useState(() => createOutput(lensType));
  useEffect(() => listeners.add(onFaces), [listeners, onFaces]);
  return output;
}
