import type { KeyboardEvents } from './types';

export const keyboard: KeyboardEvents = {
  dismiss() {
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
  },
  isVisible: () => false,
  onHide: () => () => undefined,
};
