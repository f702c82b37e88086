import { type RefObject, useRef, useState } from 'react';
import { useIsMountedRef } from '@/core/hooks';
import { FacePunchStep, type RecognizedTeacher, useFaceDetect } from '@/features/teacherFace';
import { type DetectedFace, type FaceCameraHandle, FaceDetectStatus } from '@/platform/faceCamera';
import { useFacePunchDetectionSound } from './useFacePunchDetectionSound';

export interface RecognitionOptions {
  punchStep: FacePunchStep;
  updatePunchStep: (step: FacePunchStep) => void;
  cameraRef: RefObject<FaceCameraHandle | null>;
}

/** So many times a face may be missed before somebody is told that it is not registered. */
const MISSES = 3;

/** Finds out who stands in front of the camera. */
export function useRecognition({ punchStep, updatePunchStep, cameraRef }: RecognitionOptions) {
  const detectFace = useFaceDetect();
  const { playSuccessSound, playFailureSound, stopSound } = useFacePunchDetectionSound();
  const isMounted = useIsMountedRef();
  // At once, since the next frame comes before the next redraw.
  const isBusy = useRef(false);
  const misses = useRef(0);
  const [teacher, setTeacher] = useState<RecognizedTeacher>();
  const [isUnknown, setIsUnknown] = useState(false);
  const [isBlurry, setIsBlurry] = useState(false);

  const setDetectStatus = (status: FaceDetectStatus) =>
    void cameraRef.current?.setDetectStatus(status);

  function welcome(found: RecognizedTeacher) {
    stopSound();
    playSuccessSound();
    setTeacher(found);
    updatePunchStep(FacePunchStep.PunchTypeChoice);
    setIsUnknown(false);
    misses.current = 0;
  }
  function miss() {
    if (misses.current >= MISSES) {
      setIsUnknown(true);
      playFailureSound();
      misses.current = 0;
    } else {
      misses.current += 1;
    }
    setDetectStatus(FaceDetectStatus.Start);
  }

  async function recognize(faces: DetectedFace[]) {
    if (isBusy.current || punchStep !== FacePunchStep.FaceDetect) return;
    isBusy.current = true;
    setIsBlurry(false);
    setDetectStatus(FaceDetectStatus.Stop);
    // After a failed request nobody is looked for until the camera opens anew.
    const found = await detectFace(faces);
    if (!isMounted.current) return;
    if (found) welcome(found);
    else miss();
    isBusy.current = false;
  }

  return {
    teacher,
    isUnknown,
    isBlurry,
    showBlur: () => setIsBlurry(true),
    // The failure itself has been shown.
    recognize: (faces: DetectedFace[]) => void recognize(faces).catch(() => undefined),
  };
}
