export { getFileExtension, IMAGE_TYPES, isImage, parseFileNameFromPath } from './fileNames';
export { getFileIcon } from './getFileIcon';
export { parseContentDisposition } from './parseContentDisposition';
