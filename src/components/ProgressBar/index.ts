export { ProgressBar, type ProgressBarProps } from './ProgressBar';
export { ProgressModal, type ProgressModalProps } from './ProgressModal';
