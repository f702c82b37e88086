export * from './ApplyBottomBtn';
export * from './CapsuleFilter';
export * from './coreInfo';
export * from './KindCapsules';
export * from './monthDate';
export * from './refresh';
