export { KidSelector, type KidSelectorProps } from './KidSelector';
export { likeFn } from './likeFn';
export type { ChosenKid } from './types';
