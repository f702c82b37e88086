export { batchAddToSystem, batchCopyBlobToModule } from './api';
export { FileBoxSelector, type FileBoxSelectorProps } from './picker/FileBoxSelector';
export type { FileBoxBatchAddRequest, FileBoxDirectory, FileBoxFile, StorageUsage } from './types';
export { useStorageCheck, useStorageUsageQuery } from './usage';
