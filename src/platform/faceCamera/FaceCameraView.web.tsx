import { type CSSProperties, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { standIn } from './standIn';
import type { FaceCameraViewProps } from './types';
import { useFrameRate } from './useFrameRate';
import { useStandIn } from './useStandIn';
import { useUserVideo } from './useUserVideo';

const portrait: string = require('~assets/img/faceRegister/portrait.png');

/**
 * The camera's picture, or a still one without a camera. Browsers find no faces in it: whoever tries
 * the app says at `window.device.faceCamera` what there is to see.
 */
export function FaceCameraView(props: FaceCameraViewProps) {
  const { lensType, style } = props;
  const reportReady = useEffectEvent(() => props.onReady?.(true));
  const { video, isOpen } = useUserVideo(lensType === 'front' ? 'user' : 'environment');
  useFrameRate(video, isOpen, props.onFps);
  useStandIn(props);

  useEffect(() => {
    async function prepare() {
      const file = await fetch(portrait);
      standIn.portrait = new Uint8Array(await file.arrayBuffer());
      reportReady();
    }
    void prepare();
  }, []);

  return (
    <View style={style} testID="faceCamera">
      {!isOpen && <img alt="" src={portrait} style={picture} />}
      <video aria-hidden muted playsInline ref={video} style={picture} />
    </View>
  );
}

const picture: CSSProperties = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
  // As its user knows from mirrors.
  transform: 'scaleX(-1)',
};
