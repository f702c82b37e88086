import { createAudioPlayer, type AudioPlayer } from 'expo-audio';
import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';
import { click, sounds } from './sounds';
import type { Feedback } from './types';

// Kept, since a turning wheel clicks many times a second.
let clicker: AudioPlayer | undefined;

async function playClick() {
  clicker ??= createAudioPlayer(click);
  await clicker.seekTo(0);
  clicker.play();
}

export const feedback: Feedback = {
  playSound(name) {
    const player = createAudioPlayer(sounds[name]);
    let isReleased = false;
    const release = () => {
      if (!isReleased) player.remove();
      isReleased = true;
    };
    const whileKept = (act: () => void) => () => {
      if (!isReleased) act();
    };
    player.addListener('playbackStatusUpdate', ({ didJustFinish, error }) => {
      if (didJustFinish || error) release();
    });
    player.play();
    return {
      pause: whileKept(() => player.pause()),
      stop: whileKept(() => {
        player.pause();
        void player.seekTo(0);
      }),
      release,
    };
  },
  tick() {
    void playClick();
    void impactAsync(ImpactFeedbackStyle.Light);
  },
};
