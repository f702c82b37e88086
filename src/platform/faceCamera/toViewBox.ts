import type { CameraRef } from 'react-native-vision-camera';
import type { Box } from './faces';

/** Where a part of the camera's picture shows; nothing as long as the view knows no place yet. */
export function toViewBox(camera: CameraRef, { x, y, width, height }: Box): Box | undefined {
  try {
    const start = camera.convertCameraPointToViewPoint({ x, y });
    const end = camera.convertCameraPointToViewPoint({ x: x + width, y: y + height });
    // The camera lies on its side, and its view can be a mirror.
    return {
      x: Math.min(start.x, end.x),
      y: Math.min(start.y, end.y),
      width: Math.abs(end.x - start.x),
      height: Math.abs(end.y - start.y),
    };
  } catch {
    // The first faces can come before the first picture of the view.
    return undefined;
  }
}
