import { useEffect, useImperativeHandle } from 'react';
import { standIn } from './standIn';
import { FaceDetectStatus, type FaceCameraViewProps } from './types';

/** Puts the camera into the hands of whoever feeds it. */
export function useStandIn({ ref, ...props }: FaceCameraViewProps) {
  useEffect(() => {
    standIn.shown = props;
  });
  useEffect(() => {
    standIn.status = FaceDetectStatus.Start;
    return () => {
      standIn.shown = undefined;
    };
  }, []);
  useImperativeHandle(ref, () => ({
    async setDetectStatus(status) {
      standIn.status = status;
    },
  }));
}
