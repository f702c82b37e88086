export type SpeechLanguage = 'ja-JP' | 'en-US';

/** The messages of iOS that call for a reaction of their own. */
export const speechErrors = {
  notAsked: 'Speech recognition not yet authorized',
  refused: 'User denied access to speech recognition',
  restricted: 'Speech recognition restricted on this device',
} as const;

export interface SpeechListeners {
  onStart?: () => void;
  /** What has been understood so far; the likeliest text comes first. */
  onPartialResults?: (texts: string[]) => void;
  onResults?: (texts: string[]) => void;
  onEnd?: () => void;
  /** An end follows each error. */
  onError?: (message: string) => void;
}

/** The device's one speech recogniser. */
export interface Speech {
  /** Whether the device has a recogniser that the app may use. iOS asks the user, the first time. */
  isAvailable(): Promise<boolean>;
  /** The listeners replace those of an earlier start. */
  start(language: SpeechLanguage, listeners: SpeechListeners): Promise<void>;
  /** Ends listening; what was said until then is still reported. */
  stop(): Promise<void>;
  /** Ends at once; nothing more is reported. */
  destroy(): Promise<void>;
}

export interface SpeechControls {
  /** Replaces the browser's recogniser, or takes it away. */
  setAvailable(isAvailable: boolean): void;
  hear(text: string, isFinal?: boolean): void;
  end(): void;
  fail(message: string): void;
}
