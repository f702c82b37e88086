export * from './api';
export type * from './types';
export * from './useRecordDetail';
