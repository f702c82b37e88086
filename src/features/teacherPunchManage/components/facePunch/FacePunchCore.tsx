import { useRef, useState } from 'react';
import { FacePunchStep, Footer } from '@/features/teacherFace';
import { useTeacherPunchSound } from '@/features/teacherPunch';
import type { FaceCameraHandle } from '@/platform/faceCamera';
import { Body } from './Body';
import { Header } from './Header';

export function FacePunchCore({ onClose }: { onClose: () => void }) {
  const playSound = useTeacherPunchSound();
  const camera = useRef<FaceCameraHandle>(null);
  const [step, setStep] = useState<FacePunchStep>(FacePunchStep.FaceDetect);

  function startAgain() {
    playSound();
    setStep(FacePunchStep.FaceDetect);
  }
  return (
    <>
      <Header />
      <Body cameraRef={camera} punchStep={step} updatePunchStep={setStep} />
      <Footer onBackToFaceDetect={startAgain} onClose={onClose} step={step} />
    </>
  );
}
