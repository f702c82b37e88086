import { useEffect, useRef, useState } from 'react';
import { showCamera } from '../browser/showCamera';
import { crashReports } from '../crashReports';

/** The picture of the camera that looks at its user, for a video element. */
export function useUserVideo(facingMode: 'user' | 'environment') {
  const video = useRef<HTMLVideoElement>(null);
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    const closing = new AbortController();
    async function open() {
      if (video.current && (await showCamera(video.current, facingMode, closing.signal))) {
        setIsOpen(true);
      }
    }
    open().catch((error) => {
      if (!closing.signal.aborted) crashReports.log(`face camera: ${String(error)}`);
    });
    return () => closing.abort();
  }, [facingMode]);

  return { video, isOpen };
}
