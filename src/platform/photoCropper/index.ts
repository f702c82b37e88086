export { cropPhoto } from './line';
export { PhotoCropperHost } from './PhotoCropperHost';
