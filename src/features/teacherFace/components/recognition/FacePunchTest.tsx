import { useRef, useState } from 'react';
import { View } from 'react-native';
import { colors } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';
import { type DetectedFace, type FaceCameraHandle, FaceDetectStatus } from '@/platform/faceCamera';
import { useFaceDetect } from '../../mutations';
import { FacePunchStep } from '../../types';
import { FaceCamera } from '../FaceCamera';
import { Banner } from '../overlay/Banner';
import { FaceOverlay } from '../overlay/FaceOverlay';
import { Footer } from '../overlay/Footer';
import { Header } from '../overlay/Header';
import { MaskLayer } from '../overlay/MaskLayer';
import { useCameraFrame } from '../overlay/useCameraFrame';

interface FaceTestMessageProps {
  message: string;
  isSuccess: boolean;
}

const FaceTestMessage = ({ message, isSuccess }: FaceTestMessageProps) => (
  <Banner
    backgroundColor={isSuccess ? colors.icon.success : colors.background.delete}
    gap={10}
    icon={isSuccess ? 'zp-checkmark-outline' : 'zt-cry-face'}
    message={message}
  />
);

/** Greets whom the service recognises. */
function FaceTestCamera() {
  const translate = useTranslate();
  const detectFace = useFaceDetect();
  const frame = useCameraFrame();
  const camera = useRef<FaceCameraHandle>(null);
  // At once, since the next frame comes before the next redraw.
  const isBusy = useRef(false);
  const [cameraRect, setCameraRect] = useState<{ width: number; height: number }>();
  const [result, setResult] = useState<{ message: string; isSuccess: boolean }>();

  async function recognize(faces: DetectedFace[]) {
    if (isBusy.current) return;
    isBusy.current = true;
    const teacher = await detectFace(faces);
    // Once is enough: after a success, as after a failed request, nobody is looked for any more.
    if (teacher) {
      const message = translate(i18nKeys.FACE_RECOGNIZE_TEST_SUCCESS, { name: teacher.name });
      setResult({ message, isSuccess: true });
      return;
    }
    isBusy.current = false;
    setResult({ message: i18nKeys.FACE_RECOGNIZE_TEST_FAIL, isSuccess: false });
    await camera.current?.setDetectStatus(FaceDetectStatus.Start);
  }

  return (
    <View onLayout={({ nativeEvent }) => setCameraRect(nativeEvent.layout)}>
      <FaceCamera
        containerStyle={frame}
        lensType="front"
        // A failed request has been shown.
        onDetectionFaces={(faces) => void recognize(faces).catch(() => undefined)}
        ref={camera}
      />
      {cameraRect && <MaskLayer cameraRect={cameraRect} isCameraReady isComplete />}
      {result && <FaceTestMessage {...result} />}
    </View>
  );
}

interface FacePunchTestProps {
  show: boolean;
  onClose: () => void;
}

/** Tries whether a registered face is recognised. */
export const FacePunchTest = ({ show, onClose }: FacePunchTestProps) => (
  <FaceOverlay show={show}>
    <Header onClose={onClose} />
    <FaceTestCamera />
    <Footer onClose={onClose} step={FacePunchStep.FaceDetect} />
  </FaceOverlay>
);
