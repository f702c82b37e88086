import { useDeleteFaces, useRegistryFace } from './mutations';
import { useRegisteredFaceList } from './queries';

/** The faces by which a teacher is recognised. */
export function useFaceRegister({ teacherId }: { teacherId: number }) {
  const { data: teacherFaceList, isFetching: isLoading } = useRegisteredFaceList(teacherId);
  const { mutate: registryFace, isLoading: isSaving } = useRegistryFace(teacherId);
  const { mutate: deleteFaces, isLoading: isDeleting } = useDeleteFaces(teacherId);
  return { teacherFaceList, isLoading, registryFace, isSaving, deleteFaces, isDeleting };
}
