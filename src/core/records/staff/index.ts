export * from './api';
export * from './queries';
export type * from './types';
