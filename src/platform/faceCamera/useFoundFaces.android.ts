import { useState } from 'react';
import type { Frame } from 'react-native-vision-camera';
import {
  createFaceDetector,
  type Face,
  type FaceDetector,
} from 'react-native-vision-camera-face-detector';
import { scheduleOnRN } from 'react-native-worklets';
import type { FaceFinder, FoundFace } from './faces';

/** One for all cameras: it holds memory that nothing gives back. */
let sharedDetector: FaceDetector | undefined;

const getDetector = () =>
  (sharedDetector ??= createFaceDetector({
    trackingEnabled: true,
    // In the coordinates of the camera.
    autoMode: true,
  }));

/** Out here, since the React Compiler would take it out of the hook and leave its mark behind. */
function toFoundFace({ trackingId = 0, pitchAngle, yawAngle, bounds }: Face): FoundFace {
  'worklet';
  return { trackId: trackingId, angleX: pitchAngle, angleY: yawAngle, box: bounds };
}

/**
 * Finds faces in the pictures from which they are cut: most front cameras of Android give no second
 * stream of pictures beside the preview, and would not open with the package's own output.
 */
export function useFoundFaces(onFaces: (faces: FoundFace[]) => void): FaceFinder {
  const [detector] = useState(getDetector);
  return {
    outputs: [],
    findFaces(frame: Frame) {
      'worklet';
      const faces = detector.detectFaces(frame).map(toFoundFace);
      if (faces.length > 0) scheduleOnRN(onFaces, faces);
    },
  };
}
