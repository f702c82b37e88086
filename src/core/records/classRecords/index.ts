export * from './api';
export * from './AttendState';
export * from './NameDisplay';
export type * from './types';
export * from './useRecordDetail';
