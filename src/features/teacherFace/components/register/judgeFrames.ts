import { isIos } from '@/core/appInfo';
import type { DetectedFace } from '@/platform/faceCamera';
import type { useMaskLayer } from '../overlay/useMaskLayer';
import { isFaceInCaptureBox } from './isFaceInCaptureBox';
import type { MessageKey } from './messages';

const MaxUpAngle = 15;
const MinDownAngle = -15;
const MaxRightAngle = 15;
const MinLeftAngle = -15;

/** From which sharpness on a frame is of use, and how many are looked at together. */
export const BlurryThreshold = { android: 0.85, iOS: 3, frameCount: 5 } as const;

/** What is wrong with a single face. */
export function judgeFace(
  face: DetectedFace,
  { innerRect, outerRect }: Pick<ReturnType<typeof useMaskLayer>, 'innerRect' | 'outerRect'>,
): MessageKey {
  const isInside = isFaceInCaptureBox({
    detectionBox: {
      ...face,
      imageWidth: face.originImageWidth,
      imageHeight: face.originImageHeight,
    },
    captureBox: {
      boxWidth: innerRect.width,
      boxHeight: innerRect.height,
      boxTopLeftX: innerRect.topLeft.x,
      boxTopLeftY: innerRect.topLeft.y,
      boxViewWidth: outerRect.width,
      boxViewHeight: outerRect.height,
    },
  });
  if (!isInside) return 'Outside';
  if (face.angleX > MaxUpAngle) return 'Up';
  if (face.angleX < MinDownAngle) return 'Down';
  if (face.angleY > MaxRightAngle) return 'Right';
  if (face.angleY < MinLeftAngle) return 'Left';
  return 'Success';
}

/** The frame to go on with; none unless most of them are sharp. */
export function getClearestFace(faces: DetectedFace[]): DetectedFace | null {
  const threshold = isIos ? BlurryThreshold.iOS : BlurryThreshold.android;
  const sharp = faces
    .filter(({ blurryValue }) => blurryValue >= threshold)
    .sort((one, other) => one.blurryValue - other.blurryValue);
  return sharp.length > Math.ceil(BlurryThreshold.frameCount / 2) ? (sharp[0] ?? null) : null;
}
