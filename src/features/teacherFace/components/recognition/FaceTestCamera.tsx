import { useRef, useState } from 'react';
import { View } from 'react-native';
import { i18nKeys, useTranslate } from '@/i18n';
import { type DetectedFace, type FaceCameraHandle, FaceDetectStatus } from '@/platform/faceCamera';
import { useFaceDetect } from '../../mutations';
import { FaceCamera } from '../FaceCamera';
import { MaskLayer } from '../overlay/MaskLayer';
import { useCameraFrame } from '../overlay/useCameraFrame';
import { FaceTestMessage } from './FaceTestMessage';

/** Greets whom the service recognises. */
export function FaceTestCamera() {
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
