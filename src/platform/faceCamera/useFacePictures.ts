import { useRef, useState } from 'react';
import {
  CommonResolutions,
  HybridFrameConverter as converter,
  useFrameOutput,
} from 'react-native-vision-camera';
import { createSynchronizable, scheduleOnRN } from 'react-native-worklets';
import { crashReports } from '../crashReports';
import { cutFace, type FacePicture } from './cutFace';
import type { Box, Size } from './faces';

interface Wish {
  view: Size;
  boxes: Box[];
}

const reportFailure = (message: string) => crashReports.log(`face camera: ${message}`);

/** Cuts faces out of the camera's pictures, on the camera's own thread and only when asked. */
export function useFacePictures(size: number) {
  const [wish] = useState(() => createSynchronizable<Wish | null>(null));
  const receive = useRef<(pictures: FacePicture[]) => void>(undefined);
  const deliver = (pictures: FacePicture[]) => receive.current?.(pictures);

  const output = useFrameOutput({
    targetResolution: CommonResolutions.HD_4_3,
    pixelFormat: 'yuv',
    onFrame(frame) {
      'worklet';
      const wanted = wish.getBlocking();
      if (wanted) {
        wish.setBlocking(null);
        try {
          const picture = converter.convertFrameToImage(frame);
          const options = { view: wanted.view, size, isMirrored: frame.isMirrored };
          scheduleOnRN(
            deliver,
            wanted.boxes.map((box) => cutFace(picture, box, options)),
          );
        } catch (error) {
          scheduleOnRN(reportFailure, String(error));
        }
      }
      frame.dispose();
    },
    // Nobody misses them.
    onFrameDropped: () => undefined,
  });

  return {
    output,
    /** Takes the next picture; a request that is still open is given up. */
    cutFaces(wanted: Wish, onCut: (pictures: FacePicture[]) => void) {
      receive.current = onCut;
      wish.setBlocking(wanted);
    },
  };
}
