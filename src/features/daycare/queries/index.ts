export * from './kid';
export * from './list';
export * from './model';
export * from './people';
export * from './settings';
export * from './templates';
