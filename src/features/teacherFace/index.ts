export { useFaceDetect } from './mutations';
export { FacePunchStep, type RecognizedTeacher } from './types';
