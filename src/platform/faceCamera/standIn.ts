import { offerControls } from '../controls';
import { type DetectedFace, FaceDetectStatus, type FaceCameraViewProps } from './types';

/** The camera on show, which sees what a test or the browser's console shows it. */
export const standIn: {
  shown?: FaceCameraViewProps;
  status: FaceDetectStatus;
  /** What a face looks like of which nothing else is said. */
  portrait: Uint8Array;
} = { status: FaceDetectStatus.Start, portrait: new Uint8Array([137, 80, 78, 71]) };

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
    if (!standIn.shown || standIn.status === FaceDetectStatus.Stop) return false;
    const { portrait: image } = standIn;
    standIn.shown.onDetectionFaces?.(faces.map((face) => ({ ...ideal, image, ...face })));
    return true;
  },
  blur: () => standIn.shown?.onBlurry?.(),
  setReady: (isReady) => standIn.shown?.onReady?.(isReady),
  setFps: (fps) => standIn.shown?.onFps?.(fps),
});
