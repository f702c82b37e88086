export * from './api';
export * from './enums';
export * from './queries';
export type * from './types';
