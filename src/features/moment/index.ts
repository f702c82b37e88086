export { ChoiceVideoQuality } from './components/media/ChoiceVideoQuality';
export { type TransferVideo, useVideoTransfer } from './transfer/useVideoTransfer';
export { VideoQuality } from './types';
