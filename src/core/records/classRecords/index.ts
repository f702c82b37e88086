export * from './api';
export * from './enums';
export * from './queries';
export * from './states';
export type * from './types';
