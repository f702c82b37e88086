export * from './bizLogContent';
export * from './queries';
export * from './RemainHoliday';
export * from './useConfirmSaveApply';
export * from './useHandleUpsertResult';
