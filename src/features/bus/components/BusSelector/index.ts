export { BusSelector } from './BusSelector';
export { BusSelectorCore } from './BusSelectorCore';
export { useModalFlag } from './useModalFlag';
