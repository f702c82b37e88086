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

export function isFaceInCaptureBox({ detectionBox: face, captureBox: box }: FacePlace): boolean {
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
