import { PickFailure } from '../pickFailure';
import { readChosen } from './readChosen';
import { takeAnswer } from './standIn';
import type { DevicePhoto, Photos } from './types';

function answer(): [DevicePhoto, ...DevicePhoto[]] {
  const [first, ...others] = takeAnswer() ?? [];
  if (!first) throw new PickFailure('cancelled');
  return [first, ...others];
}

export const photos: Photos = {
  async take() {
    const [photo] = answer();
    return photo;
  },
  choose: ({ limit }) => readChosen(answer(), limit, async (photo) => photo),
};
