export { addQKCloudVideo, batchAddQKCloudImage } from './api';
export { IMAGE_MAX_COUNT, VIDEO_MAX_COUNT } from './limits';
export {
  QKCloudImageSelectorOverlay,
  type QKCloudImageSelectorHandle,
} from './QKCloudImageSelectorOverlay';
export { QKCloudVideoSelectorOverlay } from './QKCloudVideoSelectorOverlay';
export type { QKCloudImage, QKCloudTag, QKCloudVideo } from './types';
