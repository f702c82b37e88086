export * from './formats';
export * from './looks';
