export * from './bizLogContent';
export * from './RemainHoliday';
export * from './mutations';
