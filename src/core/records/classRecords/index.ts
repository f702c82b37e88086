export * from './api';
export * from './AttendState';
export * from './NameDisplay';
export * from './states';
export type * from './types';
export * from './useRecordDetail';
