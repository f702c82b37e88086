import { record } from './recorder';
import { click, sounds } from './sounds';
import type { Feedback } from './types';

function play(audio: HTMLAudioElement) {
  audio.currentTime = 0;
  // Refused until the user has touched the page, and ended by a pause; neither is worth a message.
  audio.play().catch(() => undefined);
}

let clicker: HTMLAudioElement | undefined;

export const feedback: Feedback = {
  playSound(name) {
    record(name);
    const audio = new Audio(String(sounds[name]));
    play(audio);
    const stop = () => {
      audio.pause();
      audio.currentTime = 0;
    };
    return { pause: () => audio.pause(), stop, release: stop };
  },
  tick() {
    record('tick');
    clicker ??= new Audio(String(click));
    play(clicker);
    if ('vibrate' in navigator) navigator.vibrate(10);
  },
};
