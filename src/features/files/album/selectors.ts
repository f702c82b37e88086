export {
  QKCloudImageSelectorOverlay,
  type QKCloudImageSelectorHandle,
} from './QKCloudImageSelectorOverlay';
export { QKCloudVideoSelectorOverlay } from './QKCloudVideoSelectorOverlay';
