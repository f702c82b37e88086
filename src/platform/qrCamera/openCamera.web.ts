import { sleep } from '@/common/async';
import { showCamera } from '../browser/showCamera';
import { crashReports } from '../crashReports';
import type { QrCameraError, QrCameraProps } from './types';

/** Milliseconds between two looks at the picture: soon enough for a hand that holds still. */
const PAUSE = 200;

function toCode(error: unknown): QrCameraError {
  const isRefused = error instanceof DOMException && error.name === 'NotAllowedError';
  return isRefused ? 'permission/camera-permission-denied' : 'session/camera-cannot-be-opened';
}

type Listeners = Pick<QrCameraProps, 'onCodes' | 'onError'>;

/** Shows the camera in the element and looks for codes, until it is closed. */
export function openCamera(video: HTMLVideoElement, { onCodes, onError }: Listeners) {
  const closing = new AbortController();
  const { signal } = closing;
  let track: MediaStreamTrack | undefined;
  let isTorchOn = false;

  function light() {
    const torch = { torch: isTorchOn } as MediaTrackConstraintSet;
    // Few cameras have a light, and fewer browsers reach it.
    track?.applyConstraints({ advanced: [torch] }).catch(() => undefined);
  }
  async function start() {
    const lose = () => onError('session/camera-has-been-disconnected');
    track = await showCamera(video, 'environment', signal);
    track?.addEventListener('ended', lose, { signal });
    if (isTorchOn) light();
  }
  async function look() {
    const { readCodes } = await import('./codeReader');
    while (!signal.aborted) {
      const codes = await readCodes(video);
      if (codes.length > 0 && !signal.aborted) onCodes(codes);
      await sleep(PAUSE);
    }
  }
  start()
    .then(look)
    .catch((error) => {
      if (signal.aborted) return;
      crashReports.log(`camera: ${String(error)}`);
      onError(toCode(error));
    });

  return {
    close: () => closing.abort(),
    setTorch(isOn: boolean) {
      if (isOn === isTorchOn) return;
      isTorchOn = isOn;
      light();
    },
  };
}
