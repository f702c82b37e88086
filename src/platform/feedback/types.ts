export type SoundName = 'button' | 'detection-failure' | 'detection-success' | 'punch' | 'click';

export interface Feedback {
  playSound(name: SoundName): void;
  vibrateLightly(): void;
}
