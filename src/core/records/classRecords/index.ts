export * from './api';
export * from './AttendState';
export type * from './types';
export * from './useRecordDetail';
