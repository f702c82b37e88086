export { FaceCameraView } from './FaceCameraView';
export {
  type DetectedFace,
  type FaceCameraHandle,
  type FaceCameraViewProps,
  FaceDetectStatus,
} from './types';
