import { recognizer } from './recognizer';
import { fed, standIn } from './standIn';
import type { Speech } from './types';

const source = () => (fed.isAvailable === undefined ? recognizer : standIn);

export const speech: Speech = {
  isAvailable: () => source().isAvailable(),
  start: (language, listeners) => source().start(language, listeners),
  stop: () => source().stop(),
  destroy: () => source().destroy(),
};

export { speechErrors } from './types';
