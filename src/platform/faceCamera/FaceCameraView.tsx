import { useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import { Camera, type CameraRef } from 'react-native-vision-camera';
import { crashReports } from '../crashReports';
import type { FoundFace, Size } from './faces';
import { toViewBox } from './toViewBox';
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
  const { outputs, findFaces } = useFoundFaces(takePictures);
  const { output: pictures, cutFaces } = useFacePictures(registry ? 480 : 240, findFaces);

  useImperativeHandle(ref, () => ({
    async setDetectStatus(next) {
      status.current = next;
    },
  }));

  function takePictures(found: FoundFace[]) {
    const size = view.current;
    if (!size || found.length === 0 || status.current === FaceDetectStatus.Stop) return;
    const seen = found.flatMap(({ box, ...face }) => {
      const place = camera.current && toViewBox(camera.current, box);
      return place ? [{ ...face, place }] : [];
    });
    if (seen.length === 0) return;
    // The view of the front camera is a mirror, its pictures are not.
    const boxes = seen.map(({ place }) =>
      lensType === 'front' ? { ...place, x: size.width - place.x - place.width } : place,
    );
    cutFaces({ view: size, boxes }, (cuts) => {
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
      // Faces are cut where they show: the pictures must be turned as the view is.
      orientationSource="interface"
      outputs={[...outputs, pictures]}
      ref={camera}
      style={style}
    />
  );
}
