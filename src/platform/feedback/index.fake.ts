import { record } from './recorder';
import type { Feedback } from './types';

const nothing = () => undefined;

export const feedback: Feedback = {
  playSound(name) {
    record(name);
    return { pause: nothing, stop: nothing, release: nothing };
  },
  tick: () => record('tick'),
};
