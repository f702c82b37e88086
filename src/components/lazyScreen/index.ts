export { lazyPart } from './lazyPart';
export { lazyScreen } from './lazyScreen';
export { ScreenBoundary } from './ScreenBoundary';
export { usePreload } from './usePreload';
