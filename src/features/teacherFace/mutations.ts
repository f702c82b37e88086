import { noCacheQueryKeys, useMutation, useSendOnce } from '@/core/query';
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

const refreshes = [noCacheQueryKeys.teacherPunch.getRegisteredFaceList.toKey()];

export function useRegistryFace(teacherId: number) {
  const sendOnce = useSendOnce<number, unknown>({
    // Only who has none registers a face.
    find: async ({ sent }) => (await getTeacherRegisteredFaceList(sent))[0],
  });
  return useMutation(
    ({ imageBuffer }: { imageBuffer: Uint8Array }) =>
      sendOnce(teacherId, () => registryTeacherFace(teacherId, imageBuffer)),
    { refreshes },
  );
}

export const useDeleteFaces = (teacherId: number) =>
  useMutation(() => deleteTeacherRegisteredFaceList(teacherId), { refreshes });
