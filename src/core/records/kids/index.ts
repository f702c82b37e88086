export * from './api';
export * from './Gender';
export * from './getKidDisplayName';
export type * from './types';
