import { offerControls } from '../controls';
import { createListeners } from '../listeners';
import type { KeyboardEvents } from './types';

const hides = createListeners();

export const keyboard: KeyboardEvents = {
  dismiss: hides.tell,
  reportsHide: true,
  onHide: hides.add,
};

offerControls('keyboard', { hide: hides.tell });
