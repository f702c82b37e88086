export { hasBackCamera } from './hasBackCamera';
export { QrCamera } from './QrCamera';
