export type SoundName = 'button' | 'punch' | 'detection-success' | 'detection-failure';

/** A sound that has started; it frees itself when it has played to its end. */
export interface PlayingSound {
  pause(): void;
  stop(): void;
  release(): void;
}

export interface Feedback {
  /** Plays a sound once. */
  playSound(name: SoundName): PlayingSound;
  /** The click with a light knock that a turning wheel gives for each value. */
  tick(): void;
}

export interface FeedbackControls {
  /** What has been played, oldest first. */
  played: (SoundName | 'tick')[];
}
