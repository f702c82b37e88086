import type { SpeechListeners } from '@/platform/speech/types';

interface Reports {
  onOk: (text?: string) => void;
  onPartialResultOk: (text: string) => void;
  /** Knows whether anything had been understood before. */
  onError: (message: string, hasText: boolean) => void;
}

/**
 * What the recogniser reports about one sentence. iOS corrects its results until the speech ends, so
 * there the last one counts, and it counts once, whatever the device reports after it.
 */
export function createSpeechListeners(isIos: boolean, reports: Reports): SpeechListeners {
  let kept = '';
  let isDone = false;

  function finish(text: string) {
    if (!isDone) reports.onOk(text);
    isDone = true;
  }

  return {
    onStart() {
      kept = '';
    },
    onPartialResults(texts) {
      const text = texts.find(Boolean);
      if (!text) return;
      if (isIos) kept = text;
      reports.onPartialResultOk(text);
    },
    onResults(texts) {
      const text = texts.find(Boolean);
      if (!text) return;
      if (isIos) kept = text;
      else finish(text);
    },
    onEnd: () => finish(kept),
    onError(message) {
      if (kept) finish(kept);
      isDone = true;
      reports.onError(message, kept !== '');
    },
  };
}
