import type { StyleProp, ViewStyle } from 'react-native';

/** Why a camera shows no picture (any longer). */
export type QrCameraError =
  | 'session/camera-not-ready'
  | 'session/camera-cannot-be-opened'
  | 'session/camera-has-been-disconnected'
  | 'session/audio-in-use-by-other-app'
  | 'session/audio-session-failed-to-activate'
  /** The user or the browser allows none. */
  | 'permission/camera-permission-denied';

export interface QrCameraProps {
  isTorchOn: boolean;
  /** The texts of the codes in sight; told again and again as long as they are there. */
  onCodes: (texts: string[]) => void;
  onError: (error: QrCameraError) => void;
  style?: StyleProp<ViewStyle>;
}

export interface QrCameraControls {
  /** The camera on show, if there is one. */
  props(): QrCameraProps | undefined;
  setExists(exists: boolean): void;
}
