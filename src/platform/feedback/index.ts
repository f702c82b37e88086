import { createAudioPlayer, setAudioModeAsync, type AudioPlayer } from 'expo-audio';
import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';
import { click, sounds } from './sounds';
import type { Feedback } from './types';

let heardInSilentMode: boolean | undefined;

/** The music of other apps goes on in any case. */
async function setHeardInSilentMode(next: boolean) {
  if (heardInSilentMode === next) return;
  heardInSilentMode = next;
  await setAudioModeAsync({
    interruptionMode: 'mixWithOthers',
    playsInSilentMode: next,
    allowsRecording: false,
    shouldPlayInBackground: false,
    shouldRouteThroughEarpiece: false,
  });
}

// Kept, since a turning wheel clicks many times a second.
let clicker: AudioPlayer | undefined;

async function playClick() {
  clicker ??= createAudioPlayer(click);
  await setHeardInSilentMode(false);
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
