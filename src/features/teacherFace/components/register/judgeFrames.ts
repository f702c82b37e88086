import { isIos } from '@/core/appInfo';
import type { DetectedFace } from '@/platform/faceCamera';
import type { useMaskLayer } from '../overlay/useMaskLayer';
import type { MessageKey } from './Message';

interface FacePlace {
  /** The face in the camera's picture. */
  detectionBox: {
    faceWidth: number;
    faceHeight: number;
    faceTopLeftX: number;
    faceTopLeftY: number;
    imageWidth: number;
    imageHeight: number;
  };
  /** The capture square in the camera's view. */
  captureBox: {
    boxWidth: number;
    boxHeight: number;
    boxTopLeftX: number;
    boxTopLeftY: number;
    boxViewWidth: number;
    boxViewHeight: number;
  };
}

/** How far a face may be from the middle, as a part of the square. */
const TOLERANCE = 0.2;

function isFaceInCaptureBox({ detectionBox: face, captureBox: box }: FacePlace): boolean {
  const scaleX = face.imageWidth / box.boxViewWidth;
  const scaleY = face.imageHeight / box.boxViewHeight;
  const distance = Math.hypot(
    face.faceTopLeftX + face.faceWidth / 2 - (box.boxTopLeftX + box.boxWidth / 2) * scaleX,
    face.faceTopLeftY + face.faceHeight / 2 - (box.boxTopLeftY + box.boxHeight / 2) * scaleY,
  );
  return (
    distance <= TOLERANCE * box.boxWidth * scaleX || distance <= TOLERANCE * box.boxHeight * scaleY
  );
}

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
