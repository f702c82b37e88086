import { pickFiles, toAddress } from '../browser/pickFiles';
import { takeAnswer } from './standIn';
import type { Documents } from './types';

export const documents: Documents = {
  async choose({ types, multiple }) {
    const answer = takeAnswer();
    if (answer) return answer;
    const files = await pickFiles({ accept: types, multiple });
    return files.map((file) => ({
      path: toAddress(file, file.name),
      name: file.name,
      type: file.type,
      size: file.size,
    }));
  },
};
