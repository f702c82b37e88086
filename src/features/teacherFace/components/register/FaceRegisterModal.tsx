import { useEffect, useRef, useState } from 'react';
import type { DetectedFace } from '@/platform/faceCamera';
import { FaceOverlay } from '../overlay/FaceOverlay';
import { Header } from '../overlay/Header';
import { Footer } from './Footer';
import { RegisterCamera, type RegisterCameraHandle } from './RegisterCamera';

interface FaceRegisterModalProps {
  show: boolean;
  onClose: () => void;
}

/** In which a good frame has to come after the press. */
const CAPTURE_TIME = 1000;

/** From the first look at a face to its picture. */
function FaceRegisterCore({ onClose }: Pick<FaceRegisterModalProps, 'onClose'>) {
  const camera = useRef<RegisterCameraHandle>(null);
  const captureTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [faceData, setFaceData] = useState<DetectedFace>();
  const [isCameraReady, setIsCameraReady] = useState(false);
  const [isTakePhotoClicked, setIsTakePhotoClicked] = useState(false);

  const stopTimer = () => clearTimeout(captureTimer.current);
  useEffect(() => stopTimer, []);

  /** Counts the frames anew. */
  function restart() {
    camera.current?.startRegister();
    camera.current?.clearFaceList();
  }
  function reset() {
    stopTimer();
    setFaceData(undefined);
    setIsCameraReady(false);
    setIsTakePhotoClicked(false);
    restart();
  }
  function takePhoto() {
    stopTimer();
    setIsTakePhotoClicked(true);
    restart();
    captureTimer.current = setTimeout(() => {
      reset();
      camera.current?.setMessage('NoFace');
    }, CAPTURE_TIME);
  }
  function takeFrame(face: DetectedFace) {
    if (!isCameraReady) {
      setIsCameraReady(true);
    } else if (isTakePhotoClicked) {
      stopTimer();
      setFaceData(face);
      restart();
    }
  }

  return (
    <>
      <Header onClose={onClose} />
      <RegisterCamera
        collectImage={faceData?.image}
        isCameraReady={isCameraReady}
        onGetData={takeFrame}
        ref={camera}
        setCameraReady={setIsCameraReady}
      />
      <Footer
        faceData={faceData}
        isCameraReady={isCameraReady}
        onCloseModal={onClose}
        onRetakePhoto={reset}
        onTakePhoto={takePhoto}
      />
    </>
  );
}

export const FaceRegisterModal = ({ show, onClose }: FaceRegisterModalProps) => (
  <FaceOverlay show={show}>
    <FaceRegisterCore onClose={onClose} />
  </FaceOverlay>
);
