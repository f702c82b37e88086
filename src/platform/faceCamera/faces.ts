import type { CameraOutput, Frame } from 'react-native-vision-camera';

export interface Size {
  width: number;
  height: number;
}
export interface Box extends Size {
  x: number;
  y: number;
}

/** What the system tells of a face. */
export interface FoundFace {
  trackId: number;
  angleX: number;
  angleY: number;
  /** In the coordinates of the camera, which its view can convert. */
  box: Box;
}

export interface FaceFinder {
  /** What the camera needs besides its pictures. */
  outputs: CameraOutput[];
  /** Looks for faces in one picture, on the camera's own thread. */
  findFaces?: (frame: Frame) => void;
}
