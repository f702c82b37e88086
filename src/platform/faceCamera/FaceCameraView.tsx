import { useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import { Camera, type CameraRef } from 'react-native-vision-camera';
import { crashReports } from '../crashReports';
import type { Box, FoundFace, Size } from './faces';
import { FaceDetectStatus, type FaceCameraViewProps } from './types';
import { useFacePictures } from './useFacePictures';
import { useFoundFaces } from './useFoundFaces';

/** The sharpness that counts as 1 on the scale of the system. */
const UNIT = Platform.OS === 'ios' ? 3.4 : 12;

/** The picture of a camera that tells of the faces in it. */
export function FaceCameraView({
  ref,
  lensType,
  registry = false,
  blurryThreshold = 0,
  onBlurry,
  onDetectionFaces,
  onFps,
  onReady,
  style,
}: FaceCameraViewProps) {
  const camera = useRef<CameraRef>(null);
  const view = useRef<Size>(undefined);
  const status = useRef<FaceDetectStatus>(FaceDetectStatus.Start);
  const { output: pictures, cutFaces } = useFacePictures(registry ? 480 : 240);
  const faces = useFoundFaces({ lensType, onFaces: takePictures });

  useImperativeHandle(ref, () => ({
    async setDetectStatus(next) {
      status.current = next;
    },
  }));

  function toView({ x, y, width, height }: Box): Box | undefined {
    const start = camera.current?.preview?.convertCameraPointToViewPoint({ x, y });
    const end = camera.current?.preview?.convertCameraPointToViewPoint({
      x: x + width,
      y: y + height,
    });
    if (!start || !end) return undefined;
    // The camera lies on its side, and its picture is a mirror.
    return {
      x: Math.min(start.x, end.x),
      y: Math.min(start.y, end.y),
      width: Math.abs(end.x - start.x),
      height: Math.abs(end.y - start.y),
    };
  }

  function takePictures(found: FoundFace[]) {
    const size = view.current;
    if (!size || found.length === 0 || status.current === FaceDetectStatus.Stop) return;
    const seen = found.flatMap(({ box, ...face }) => {
      const place = toView(box);
      return place ? [{ ...face, place }] : [];
    });
    cutFaces({ view: size, boxes: seen.map(({ place }) => place) }, (cuts) => {
      if (status.current === FaceDetectStatus.Stop) return;
      const detected = seen.flatMap(({ place, ...face }, index) => {
        const cut = cuts[index];
        if (!cut) return [];
        return {
          ...face,
          faceTopLeftX: place.x,
          faceTopLeftY: place.y,
          faceWidth: place.width,
          faceHeight: place.height,
          originImageWidth: size.width,
          originImageHeight: size.height,
          blurryValue: cut.sharpness / UNIT,
          image: new Uint8Array(cut.file),
        };
      });
      const isBlurry = detected.every(({ blurryValue }) => blurryValue < blurryThreshold);
      if (isBlurry) onBlurry?.();
      else onDetectionFaces?.(detected);
    });
  }

  return (
    <Camera
      device={lensType}
      isActive
      onError={(error) => {
        crashReports.log(`face camera: ${String(error)}`);
        onReady?.(false);
      }}
      onLayout={({ nativeEvent }) => {
        view.current = nativeEvent.layout;
      }}
      onSessionConfigSelected={({ selectedFPS }) => selectedFPS && onFps?.(selectedFPS)}
      onStarted={() => onReady?.(true)}
      onStopped={() => onReady?.(false)}
      outputs={[faces, pictures]}
      ref={camera}
      style={style}
    />
  );
}
