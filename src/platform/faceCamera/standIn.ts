import { offerControls } from '../controls';
import { type DetectedFace, FaceDetectStatus, type FaceCameraViewProps } from './types';

/** The camera on show, which sees what a test or the browser's console shows it. */
export const standIn: {
  shown?: FaceCameraViewProps;
  status: FaceDetectStatus;
  /** What a face looks like of which nothing else is said; absent until the camera is ready. */
  portrait?: Uint8Array;
} = { status: FaceDetectStatus.Start };

/** Looks straight ahead, in the middle of the frame in which a face is to be. */
const ideal: Omit<DetectedFace, 'image'> = {
  trackId: 1,
  angleX: 0,
  angleY: 0,
  faceTopLeftX: 300,
  faceTopLeftY: 288,
  faceWidth: 300,
  faceHeight: 300,
  originImageWidth: 900,
  originImageHeight: 1000,
  blurryValue: 10,
};

offerControls('faceCamera', {
  see(...faces) {
    const { shown, status, portrait: image } = standIn;
    if (!shown || !image || status === FaceDetectStatus.Stop) return false;
    shown.onDetectionFaces?.(faces.map((face) => ({ ...ideal, image, ...face })));
    return true;
  },
  blur: () => standIn.shown?.onBlurry?.(),
  setReady: (isReady) => standIn.shown?.onReady?.(isReady),
  setFps: (fps) => standIn.shown?.onFps?.(fps),
});
