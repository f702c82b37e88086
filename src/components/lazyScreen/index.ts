export { lazyPart } from './lazyPart';
export { lazyScreen } from './lazyScreen';
export { usePreload } from './usePreload';
