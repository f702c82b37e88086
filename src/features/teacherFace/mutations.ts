import { useMutation } from '@/core/query';
import type { DetectedFace } from '@/platform/faceCamera';
import {
  deleteTeacherRegisteredFaceList,
  recognizeTeacherFaceList,
  registryTeacherFace,
} from './api';
import type { RecognizedTeacher } from './types';

async function recognize(faces: DetectedFace[]): Promise<RecognizedTeacher | null> {
  const [match] = await recognizeTeacherFaceList(faces);
  return match ? { id: match.extendTag, name: match.extendName } : null;
}

/** Tells whose face is among those; rejects after its user has been told of a failure. */
export const useFaceDetect = () => useMutation(recognize, { isReading: true }).mutateAsync;

export const useRegistryFace = (teacherId: number) =>
  useMutation(({ imageBuffer }: { imageBuffer: Uint8Array }) =>
    registryTeacherFace(teacherId, imageBuffer),
  );

export const useDeleteFaces = (teacherId: number) =>
  useMutation(() => deleteTeacherRegisteredFaceList(teacherId));
