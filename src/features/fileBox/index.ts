export { batchAddToSystem, batchCopyBlobToModule } from './api';
export { FileBoxSelector, type FileBoxSelectorProps } from './list/FileBoxSelector';
export { useStorageUsageQuery } from './queries';
export type { FileBoxBatchAddRequest, FileBoxFile, StorageUsage } from './types';
