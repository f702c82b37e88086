export * from './bizLogContent';
export * from './queries';
export * from './RemainHoliday';
export * from './mutations';
export * from './useConfirmSaveApply';
