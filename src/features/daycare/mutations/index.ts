export * from './checks';
export * from './readings';
export * from './records';
export * from './templates';
