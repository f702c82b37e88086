import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { type DetectedFace, type FaceCameraHandle, FaceDetectStatus } from '@/platform/faceCamera';
import { FaceCamera } from '../FaceCamera';
import { MaskLayer } from '../overlay/MaskLayer';
import { useCameraFrame } from '../overlay/useCameraFrame';
import { useMaskLayer } from '../overlay/useMaskLayer';
import { CollectImage } from './CollectImage';
import { BlurryThreshold, getClearestFace, judgeFace } from './judgeFrames';
import { Message, DefaultMessageMap, type MessageKey } from './Message';

export interface RegisterCameraHandle {
  startRegister: () => void;
  clearFaceList: () => void;
  setMessage: (key: MessageKey) => void;
}

interface RegisterCameraProps {
  ref: Ref<RegisterCameraHandle>;
  isCameraReady: boolean;
  /** The picture that was taken. */
  collectImage: DetectedFace['image'] | undefined;
  /** Takes the frame that was chosen from a group. */
  onGetData: (face: DetectedFace) => void;
  setCameraReady: (isReady: boolean) => void;
}

/** Looks at each frame, says what is wrong with it, and chooses one from each group of good ones. */
export function RegisterCamera({
  ref,
  isCameraReady,
  collectImage,
  onGetData,
  setCameraReady,
}: RegisterCameraProps) {
  const camera = useRef<FaceCameraHandle>(null);
  const held = useRef<DetectedFace[]>([]);
  const [cameraRect, setCameraRect] = useState<{ width: number; height: number }>();
  const [messageKey, setMessage] = useState<MessageKey>();
  const geometry = useMaskLayer(cameraRect ?? {});
  const frame = useCameraFrame();

  const clearFaceList = () => {
    held.current = [];
  };
  useImperativeHandle(ref, () => ({
    startRegister: () => void camera.current?.setDetectStatus(FaceDetectStatus.Start),
    clearFaceList,
    setMessage,
  }));

  function judge(faces: DetectedFace[]) {
    const [face] = faces;
    if (!face || !cameraRect || collectImage) return;
    if (faces.length > 1) {
      setCameraReady(false);
      setMessage('MultipleFace');
      return;
    }
    const verdict = judgeFace(face, geometry);
    if (!isCameraReady && verdict !== 'Success') {
      setMessage(verdict);
      return;
    }
    if (held.current.length < BlurryThreshold.frameCount) {
      held.current.push(face);
      return;
    }
    const chosen = getClearestFace(held.current);
    if (chosen) onGetData(chosen);
    if (isCameraReady) return;
    setMessage(chosen ? 'Success' : 'Blurry');
    if (!chosen) clearFaceList();
  }

  return (
    <View onLayout={({ nativeEvent }) => setCameraRect(nativeEvent.layout)}>
      <FaceCamera
        containerStyle={frame}
        lensType="front"
        onDetectionFaces={judge}
        ref={camera}
        registry
      />
      {cameraRect && (
        <MaskLayer
          cameraRect={cameraRect}
          isCameraReady={isCameraReady}
          isComplete={collectImage !== undefined}
        />
      )}
      <Message
        isComplete={collectImage !== undefined}
        messageMap={messageKey && DefaultMessageMap[messageKey]}
      />
      {collectImage && cameraRect && <CollectImage cameraRect={cameraRect} image={collectImage} />}
    </View>
  );
}
