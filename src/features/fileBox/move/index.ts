export { FileMoveOverlay } from './FileMoveOverlay';
