import { BackHandler } from 'react-native';
import type { SubscribeBackKey } from './types';

export const onBackKey: SubscribeBackKey = (listener) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
};
