import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { enumeration, type EnumValue } from '@/common/enumeration';

/** One face in the camera's picture. */
export interface DetectedFace {
  /** Tells the face from others as long as it stays in the picture. */
  trackId: number;
  /** In degrees, upwards. */
  angleX: number;
  /** In degrees, to the right. */
  angleY: number;
  faceTopLeftX: number;
  faceTopLeftY: number;
  faceWidth: number;
  faceHeight: number;
  /** The size of what the four numbers above refer to. */
  originImageWidth: number;
  originImageHeight: number;
  /** How sharp the face is; each system has a scale of its own. */
  blurryValue: number;
  /** A PNG file. */
  image: Uint8Array;
}

/** Whether a camera tells of the faces that it sees. */
export const FaceDetectStatus = enumeration({ Stop: 0, Start: 1 });
export type FaceDetectStatus = EnumValue<typeof FaceDetectStatus>;

export interface FaceCameraHandle {
  /** A camera tells of faces from the start; after a stop it waits for the next start. */
  setDetectStatus(status: FaceDetectStatus): Promise<void>;
}

export interface FaceCameraViewProps {
  ref?: Ref<FaceCameraHandle>;
  lensType: 'front' | 'back';
  /** The pictures are to be kept, and therefore larger. */
  registry?: boolean;
  /** Pictures below this sharpness are told to `onBlurry` and to nobody else. */
  blurryThreshold?: number;
  onBlurry?: () => void;
  /** Told again and again as long as faces are there. */
  onDetectionFaces?: (faces: DetectedFace[]) => void;
  /** The pictures in a second. */
  onFps?: (fps: number) => void;
  onReady?: (isReady: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

export interface FaceCameraControls {
  /**
   * What the camera on show sees: one look at each face. What is not said of it is as it should be.
   * False when nobody was told, since there is no camera or its detection is held back.
   */
  see(...faces: Partial<DetectedFace>[]): boolean;
  blur(): void;
  setReady(isReady: boolean): void;
  setFps(fps: number): void;
}
