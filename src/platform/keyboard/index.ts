import { Keyboard } from 'react-native';
import type { KeyboardEvents } from './types';

export const keyboard: KeyboardEvents = {
  dismiss: () => Keyboard.dismiss(),
  isVisible: () => Keyboard.isVisible(),
  onHide(listener) {
    const subscription = Keyboard.addListener('keyboardDidHide', listener);
    return () => subscription.remove();
  },
};
