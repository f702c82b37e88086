import { PickFailure } from '../pickFailure';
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
  choose: async ({ limit }) => answer().slice(0, limit),
};
