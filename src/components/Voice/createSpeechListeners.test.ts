import type { SpeechListeners } from '@/platform/speech/types';
import { createSpeechListeners } from './createSpeechListeners';

type Report = [name: keyof SpeechListeners, value?: string];

const start: Report = ['onStart'];
const partly: Report = ['onPartialResults', '園庭で'];
const all: Report = ['onResults', '園庭で遊びました'];
const end: Report = ['onEnd'];
const failure: Report = ['onError', 'lost'];

/** What the app is told of a sentence, in order. */
function run(isIos: boolean, reports: Report[]) {
  const told: string[] = [];
  const listeners = createSpeechListeners(isIos, {
    onOk: (text) => told.push(`ok ${text}`),
    onPartialResultOk: (text) => told.push(`partly ${text}`),
    onError: (message, hasText) => told.push(`${message}${hasText ? ' after a text' : ''}`),
  });
  for (const [name, value = ''] of reports) {
    if (name === 'onError') listeners.onError?.(value);
    else if (name === 'onStart' || name === 'onEnd') listeners[name]?.();
    else listeners[name]?.(['', value]);
  }
  return told;
}

const sentence = 'ok 園庭で遊びました';

test.each<[string, boolean, Report[], string[]]>([
  ['iOS: the last result at the end', true, [start, partly, all, end], ['partly 園庭で', sentence]],
  ['iOS: what was heard when stopped', true, [start, partly, end], ['partly 園庭で', 'ok 園庭で']],
  [
    'iOS: once, also when an error follows the end',
    true,
    [start, all, end, failure],
    [sentence, 'lost after a text'],
  ],
  [
    'iOS: once, also when an end follows the error',
    true,
    [start, all, failure, end],
    [sentence, 'lost after a text'],
  ],
  ['iOS: an error before anything was heard', true, [start, failure, end], ['lost']],
  [
    'elsewhere: the result as it comes',
    false,
    [start, partly, all, end],
    ['partly 園庭で', sentence],
  ],
  ['elsewhere: an end without a result', false, [start, partly, end], ['partly 園庭で', 'ok ']],
  ['elsewhere: an error', false, [start, failure, end], ['lost']],
])('%s', (_, isIos, reports, told) => expect(run(isIos, reports)).toEqual(told));
