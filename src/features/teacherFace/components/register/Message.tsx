import type { GlyphName } from '@/components/Icon';
import { colors } from '@/components/tokens';
import { i18nKeys } from '@/i18n';
import { Banner } from '../overlay/Banner';

interface CaptureMessage {
  message: string;
  icon: GlyphName;
  backgroundColor: string;
}

const fault = (message: string): CaptureMessage => ({
  message,
  icon: 'refuse',
  backgroundColor: colors.background.delete,
});
const success = (message: string): CaptureMessage => ({
  message,
  icon: 'zp-checkmark-outline',
  backgroundColor: colors.icon.success,
});

export const DefaultMessageMap = {
  NoFace: fault(i18nKeys.FACE_DETECT_NO_FACE),
  MultipleFace: fault(i18nKeys.FACE_DETECT_MULTIPLE_FACE),
  Outside: fault(i18nKeys.FACE_MOVE_OUT),
  Blurry: fault(i18nKeys.FACE_IS_BLURRY),
  Up: fault(i18nKeys.FACE_IS_UP),
  Down: fault(i18nKeys.FACE_IS_DOWN),
  Left: fault(i18nKeys.FACE_IS_LEFT),
  Right: fault(i18nKeys.FACE_IS_RIGHT),
  Success: success(i18nKeys.FACE_CAMERA_IS_READY),
};
/** What there is to say about a face in front of the camera. */
export type MessageKey = keyof typeof DefaultMessageMap;

const captured = success(i18nKeys.FACE_COLLECT_SUCCESS);

interface MessageProps {
  messageMap: CaptureMessage | undefined;
  isComplete: boolean;
}

/** Leads to a good picture. */
export function Message({ messageMap, isComplete }: MessageProps) {
  const shown = isComplete ? captured : messageMap;
  return shown ? <Banner {...shown} gap={8} opacity={0.8} /> : null;
}
