import { Banner } from '../overlay/Banner';
import { type CaptureMessage, captured } from './messages';

interface MessageProps {
  messageMap: CaptureMessage | undefined;
  isComplete: boolean;
}

/** Leads to a good picture. */
export function Message({ messageMap, isComplete }: MessageProps) {
  const shown = isComplete ? captured : messageMap;
  return shown ? <Banner {...shown} gap={8} opacity={0.8} /> : null;
}
