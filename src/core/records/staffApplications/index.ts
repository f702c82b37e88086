export * from './api';
export * from './leave';
export * from './messages';
export * from './queries';
export * from './settings';
export type * from './types';
