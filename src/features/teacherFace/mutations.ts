import { useMutation, useSendOnce } from '@/core/query';
import type { DetectedFace } from '@/platform/faceCamera';
import {
  deleteTeacherRegisteredFaceList,
  getTeacherRegisteredFaceList,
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

export function useRegistryFace(teacherId: number) {
  const sendOnce = useSendOnce();
  return useMutation(({ imageBuffer }: { imageBuffer: Uint8Array }) =>
    sendOnce(
      () => registryTeacherFace(teacherId, imageBuffer),
      // Only who has none registers a face.
      async () => (await getTeacherRegisteredFaceList(teacherId)).length > 0,
    ),
  );
}

export const useDeleteFaces = (teacherId: number) =>
  useMutation(() => deleteTeacherRegisteredFaceList(teacherId));
