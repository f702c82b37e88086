import { useRef, useState } from 'react';
import {
  CommonResolutions,
  HybridFrameConverter as converter,
  useFrameOutput,
} from 'react-native-vision-camera';
import { createSynchronizable, scheduleOnRN } from 'react-native-worklets';
import { crashReports } from '../crashReports';
import { cutFace, type FacePicture } from './cutFace';
import type { Box, FaceFinder, Size } from './faces';

interface Wish {
  view: Size;
  boxes: Box[];
}

/** Cuts faces out of the camera's pictures, on the camera's own thread and only when asked. */
export function useFacePictures(size: number, findFaces: FaceFinder['findFaces']) {
  const [wish] = useState(() => createSynchronizable<Wish | null>(null));
  const receive = useRef<(pictures: FacePicture[]) => void>(undefined);

  function deliver(pictures: FacePicture[]) {
    const onCut = receive.current;
    receive.current = undefined;
    onCut?.(pictures);
  }
  function fail(message: string) {
    receive.current = undefined;
    crashReports.log(`face camera: ${message}`);
  }

  const output = useFrameOutput({
    targetResolution: CommonResolutions.HD_4_3,
    pixelFormat: 'yuv',
    onFrame(frame) {
      'worklet';
      try {
        const wanted = wish.getBlocking();
        if (wanted) {
          wish.setBlocking(null);
          const photo = converter.convertFrameToImage(frame);
          // iOS only notes how a picture is turned, and would cut it as it lies.
          const upright = photo.resize(photo.width, photo.height);
          const options = { view: wanted.view, size };
          scheduleOnRN(
            deliver,
            wanted.boxes.map((box) => cutFace(upright, box, options)),
          );
        } else if (findFaces) {
          findFaces(frame);
        }
      } catch (error) {
        scheduleOnRN(fail, String(error));
      }
      frame.dispose();
    },
    // Nobody misses them.
    onFrameDropped: () => undefined,
  });

  return {
    output,
    /** Cuts the next picture; while that lasts, further requests are left aside. */
    cutFaces(wanted: Wish, onCut: (pictures: FacePicture[]) => void) {
      if (receive.current) return;
      receive.current = onCut;
      wish.setBlocking(wanted);
    },
  };
}
