export { compressImage, generateThumbnail, resizeImage, type ResizeRequest } from './resizeImage';
