import { offerControls } from '../controls';
import type { Speech, SpeechListeners } from './types';

/** Its member is absent until a test takes the recogniser's place. */
export const fed: { isAvailable?: boolean } = {};
let listeners: SpeechListeners = {};

export const standIn: Speech = {
  isAvailable: async () => fed.isAvailable ?? false,
  async start(_, next) {
    listeners = next;
    listeners.onStart?.();
  },
  stop: async () => listeners.onEnd?.(),
  async destroy() {
    listeners = {};
  },
};

offerControls('speech', {
  setAvailable(isAvailable) {
    fed.isAvailable = isAvailable;
  },
  hear(text, isFinal = true) {
    if (isFinal) listeners.onResults?.([text]);
    else listeners.onPartialResults?.([text]);
  },
  end: () => listeners.onEnd?.(),
  fail(message) {
    listeners.onError?.(message);
    listeners.onEnd?.();
  },
});
