export * from './api';
export * from './dayRecords';
export * from './queries';
export type * from './types';
