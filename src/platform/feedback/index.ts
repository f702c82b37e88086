import { createAudioPlayer, setAudioModeAsync, type AudioPlayer } from 'expo-audio';
import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';
import { click, sounds } from './sounds';
import type { Feedback } from './types';

/** Video and voice input leave a mode of their own behind. The music of other apps goes on in any. */
const setHeardInSilentMode = (isHeard: boolean) =>
  setAudioModeAsync({
    interruptionMode: 'mixWithOthers',
    playsInSilentMode: isHeard,
    allowsRecording: false,
    shouldPlayInBackground: false,
    shouldRouteThroughEarpiece: false,
  });

// Kept, and its mode with it, since a turning wheel clicks many times a second.
let clicker: AudioPlayer | undefined;
let lastClick = 0;
const SAME_TURN = 1000;

async function playClick() {
  clicker ??= createAudioPlayer(click);
  const isTurning = Date.now() - lastClick < SAME_TURN;
  lastClick = Date.now();
  if (!isTurning) await setHeardInSilentMode(false);
  // iOS ends the app for a search in a sound that is still being read.
  if (clicker.currentTime > 0) await clicker.seekTo(0);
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
    // The screens that play these have a switch of their own.
    void setHeardInSilentMode(true).then(whileKept(() => player.play()));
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
