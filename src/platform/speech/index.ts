import {
  ExpoSpeechRecognitionModule as recognizer,
  type ExpoSpeechRecognitionErrorEvent,
} from 'expo-speech-recognition';
import { Platform } from 'react-native';
import { permissions } from '../permissions';
import { createAbort } from './createAbort';
import { speechErrors, type Speech, type SpeechListeners } from './types';

const abort = createAbort(recognizer);
let subscriptions: { remove(): void }[] = [];

function stopReporting() {
  for (const subscription of subscriptions) subscription.remove();
  subscriptions = [];
}

function messageOf({ error, message }: ExpoSpeechRecognitionErrorEvent): string {
  if (error === 'not-allowed') return speechErrors.refused;
  if (error === 'service-not-allowed') return speechErrors.restricted;
  return message || error;
}

function report({ onStart, onPartialResults, onResults, onEnd, onError }: SpeechListeners) {
  stopReporting();
  subscriptions = [
    recognizer.addListener('start', () => onStart?.()),
    recognizer.addListener('result', ({ isFinal, results }) => {
      const texts = results.map(({ transcript }) => transcript);
      if (isFinal) onResults?.(texts);
      else onPartialResults?.(texts);
    }),
    recognizer.addListener('end', () => onEnd?.()),
    recognizer.addListener('error', (event) => onError?.(messageOf(event))),
  ];
}

export const speech: Speech = {
  async isAvailable() {
    if (Platform.OS === 'android') return recognizer.isRecognitionAvailable();
    const status = await permissions.request('speech');
    // Without a recogniser the start tells the reason.
    return status === 'granted' || status === 'unavailable';
  },
  async start(language, listeners) {
    report(listeners);
    recognizer.start({ lang: language, interimResults: true, addsPunctuation: false });
  },
  stop: async () => recognizer.stop(),
  destroy() {
    stopReporting();
    return abort();
  },
};

export { speechErrors } from './types';
