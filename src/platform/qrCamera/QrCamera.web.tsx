import { type CSSProperties, useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { openCamera } from './openCamera';
import type { QrCameraProps } from './types';

/** The camera's picture, which reads QR codes as long as it shows. */
export function QrCamera({ isTorchOn, onCodes, onError, style }: QrCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const camera = useRef<ReturnType<typeof openCamera>>(undefined);
  const tellCodes = useEffectEvent(onCodes);
  const tellError = useEffectEvent(onError);

  useEffect(() => {
    if (!video.current) return undefined;
    const opened = openCamera(video.current, {
      onCodes: (texts) => tellCodes(texts),
      onError: (error) => tellError(error),
    });
    camera.current = opened;
    return opened.close;
  }, []);

  useEffect(() => camera.current?.setTorch(isTorchOn), [isTorchOn]);

  return (
    <View style={style}>
      <video aria-hidden muted playsInline ref={video} style={picture} />
    </View>
  );
}

const picture: CSSProperties = { width: '100%', height: '100%', objectFit: 'cover' };
