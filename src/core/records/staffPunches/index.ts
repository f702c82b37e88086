export * from './dayRecords';
export * from './punchColumns';
export * from './queries';
export type * from './types';
