export * from './formats';
export * from './leave';
export * from './looks';
export * from './messages';
