export { TabViewForMapMemoryLeak } from './TabViewForMapMemoryLeak';
export type { SceneProps } from './types';
