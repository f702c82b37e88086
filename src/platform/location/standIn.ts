import { offerControls } from '../controls';
import { createWatched } from '../listeners';
import { LocationError, type DevicePosition, type Location } from './types';

/** Where a test has put the device. */
export const fed = createWatched<DevicePosition | LocationError | undefined>(undefined);

export const standIn: Location = {
  async getCurrent() {
    const state = fed.get() ?? new LocationError(2, 'No position has been told.');
    if (state instanceof LocationError) throw state;
    return state;
  },
  watch(onPosition, onError) {
    const tell = (state: ReturnType<typeof fed.get>) => {
      if (state instanceof LocationError) onError?.(state);
      else if (state) onPosition(state);
    };
    tell(fed.get());
    return fed.subscribe(tell);
  },
  stopForgotten: async () => undefined,
};

offerControls('location', {
  moveTo: (latitude, longitude) =>
    fed.set({ coords: { latitude, longitude, accuracy: 5 }, timestamp: Date.now() }),
  fail: (code) => fed.set(new LocationError(code, 'The device does not know where it is.')),
});
