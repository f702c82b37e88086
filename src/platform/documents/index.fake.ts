import { PickFailure } from '../pickFailure';
import { takeAnswer } from './standIn';
import type { Documents } from './types';

export const documents: Documents = {
  async choose() {
    const answer = takeAnswer();
    if (!answer) throw new PickFailure('cancelled');
    return answer;
  },
};
