export * from './Gender';
export type * from './types';
