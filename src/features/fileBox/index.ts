export { batchAddToSystem, batchCopyBlobToModule, getSystemFiles } from './api';
export { FileBoxSelector, type FileBoxSelectorProps } from './list/FileBoxSelector';
export { useAddMissing } from './mutations/useAddMissing';
export { useStorageUsageQuery } from './queries';
export type { FileBoxBatchAddRequest, FileBoxFile, StorageUsage } from './types';
