export * from './api';
export * from './enums';
export * from './leaveContentText';
export type * from './types';
export * from './useLeaveDetail';
