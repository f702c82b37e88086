export { BusSelector } from './BusSelector';
export { BusSelectorCore } from './BusSelectorCore';
export { useChosenBus } from './useChosenBus';
export { useModalFlag } from './useModalFlag';
