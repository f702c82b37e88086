import { offerControls } from '../controls';
import type { SubscribeBackKey } from './types';

let listeners: (() => boolean)[] = [];

export const onBackKey: SubscribeBackKey = (listener) => {
  const own = () => listener();
  listeners = [own, ...listeners];
  return () => {
    listeners = listeners.filter((other) => other !== own);
  };
};

offerControls('backKey', { press: () => listeners.some((listener) => listener()) });
