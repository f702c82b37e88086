export { AdmitStatus } from './AdmitStatus';
export * from './looks';
export { useConfirmSaveApply } from './useConfirmSaveApply';
