export { batchAddToSystem, batchCopyBlobToModule } from './api';
export { FileBoxSelector, type FileBoxSelectorProps } from './list/FileBoxSelector';
export { useStorageUsageQuery } from './queries';
export type { FileBoxBatchAddRequest, FileBoxDirectory, FileBoxFile, StorageUsage } from './types';
