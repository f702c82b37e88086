export * from './api';
export * from './Gender';
export * from './getKidDisplayName';
export * from './queries';
export type * from './types';
