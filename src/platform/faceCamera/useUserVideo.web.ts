import { useEffect, useRef, useState } from 'react';
import { crashReports } from '../crashReports';

/** The picture of the camera that looks at its user, for a video element. */
export function useUserVideo(facingMode: 'user' | 'environment') {
  const video = useRef<HTMLVideoElement>(null);
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    const closing = new AbortController();
    async function open() {
      const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode } });
      const stop = () => stream.getTracks().forEach((track) => track.stop());
      // Closed while the browser was still asking its user.
      if (closing.signal.aborted || !video.current) return stop();
      closing.signal.addEventListener('abort', stop);
      video.current.srcObject = stream;
      await video.current.play();
      setIsOpen(true);
    }
    open().catch((error) => {
      if (!closing.signal.aborted) crashReports.log(`face camera: ${String(error)}`);
    });
    return () => closing.abort();
  }, [facingMode]);

  return { video, isOpen };
}
