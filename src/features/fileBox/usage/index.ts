export { useStorageCheck } from './useStorageCheck';
export { useStorageUsageQuery } from './useStorageUsageQuery';
