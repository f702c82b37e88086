export * from './api';
export * from './features';
export * from './permissions';
export * from './settings';
export * from './teacherOptions';
export type * from './types';
export * from './useContextQuery';
export * from './workYear';
