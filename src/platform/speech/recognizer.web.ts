import { speechErrors, type Speech, type SpeechListeners } from './types';

interface Recognition {
  lang: string;
  interimResults: boolean;
  onstart: (() => void) | null;
  onend: (() => void) | null;
  onresult: ((event: { results: SpeechRecognitionResultList }) => void) | null;
  onerror: ((event: { error: string }) => void) | null;
  start(): void;
  stop(): void;
  abort(): void;
}

declare global {
  interface Window {
    webkitSpeechRecognition?: new () => Recognition;
  }
}

let running: Recognition | undefined;

function report(recognition: Recognition, listeners: SpeechListeners) {
  recognition.onstart = () => listeners.onStart?.();
  recognition.onend = () => listeners.onEnd?.();
  recognition.onerror = ({ error }) =>
    listeners.onError?.(error === 'not-allowed' ? speechErrors.refused : error);
  recognition.onresult = ({ results }) => {
    const latest = results[results.length - 1];
    const texts = Array.from(latest ?? [], ({ transcript }) => transcript);
    if (latest?.isFinal) listeners.onResults?.(texts);
    else listeners.onPartialResults?.(texts);
  };
}

/** The recogniser of Chromium and Safari. */
export const recognizer: Speech = {
  isAvailable: async () => window.webkitSpeechRecognition !== undefined,
  async start(language, listeners) {
    await recognizer.destroy();
    if (!window.webkitSpeechRecognition) throw new Error('This browser recognises no speech.');
    running = new window.webkitSpeechRecognition();
    running.lang = language;
    running.interimResults = true;
    report(running, listeners);
    running.start();
  },
  stop: async () => running?.stop(),
  async destroy() {
    if (running) report(running, {});
    running?.abort();
    running = undefined;
  },
};
