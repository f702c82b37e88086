import { isScannedFace, type ScannedObjectType, useObjectOutput } from 'react-native-vision-camera';
import type { FaceFinder, FoundFace } from './faces';

const types: ScannedObjectType[] = ['face'];

/** Between -180 and 180; the system also counts a turn to the left as 315. */
const toAngle = (degrees: number) => ((degrees + 540) % 360) - 180;

/** Finds faces by an output of the camera's own. iOS does not tell whether one looks up or down. */
export function useFoundFaces(onFaces: (faces: FoundFace[]) => void): FaceFinder {
  const output = useObjectOutput({
    types,
    onObjectsScanned: (objects) =>
      onFaces(
        objects.filter(isScannedFace).map(({ faceID, hasYawAngle, yawAngle, boundingBox }) => ({
          trackId: faceID,
          angleX: 0,
          angleY: hasYawAngle ? toAngle(yawAngle) : 0,
          box: boundingBox,
        })),
      ),
  });
  return { outputs: [output] };
}
