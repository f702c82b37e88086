export { FileMenuOverlay } from './FileMenuOverlay';
export { openFileUrl } from './openFileUrl';
export { useDeleteFile } from './useDeleteFile';
