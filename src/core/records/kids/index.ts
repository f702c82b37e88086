export * from './api';
export * from './Gender';
export type * from './types';
