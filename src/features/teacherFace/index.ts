export { FaceCamera } from './components/FaceCamera';
export { FaceOverlay } from './components/overlay/FaceOverlay';
export { Footer } from './components/overlay/Footer';
export { useCameraFrame } from './components/overlay/useCameraFrame';
export { useFaceDetect } from './mutations';
export { FacePunchStep, type RecognizedTeacher } from './types';
