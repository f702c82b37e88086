export { addQKCloudVideo, batchAddQKCloudImage } from './api';
export { IMAGE_MAX_COUNT, VIDEO_MAX_COUNT } from './limits';
export {
  QKCloudImageSelectorOverlay,
  QKCloudVideoSelectorOverlay,
  type QKCloudImageSelectorHandle,
} from './selectors';
export type { QKCloudImage, QKCloudTag, QKCloudVideo } from './types';
