export { lazyScreen } from './lazyScreen';
export { usePreload } from './usePreload';
