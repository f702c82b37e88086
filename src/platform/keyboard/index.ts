import { Keyboard } from 'react-native';
import type { KeyboardEvents } from './types';

export const keyboard: KeyboardEvents = {
  dismiss: () => Keyboard.dismiss(),
  reportsHide: true,
  onHide(listener) {
    const subscription = Keyboard.addListener('keyboardDidHide', listener);
    return () => subscription.remove();
  },
};
