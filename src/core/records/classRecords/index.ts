export * from './api';
export * from './states';
export * from './queries';
export type * from './types';
