import { useDeleteFaces, useRegistryFace } from './mutations';
import { useRegisteredFaceList } from './queries';

/** The faces by which a teacher is recognised. After a change its caller reads the list again. */
export function useFaceRegister({ teacherId }: { teacherId: number }) {
  const { data: teacherFaceList, isFetching, refetch } = useRegisteredFaceList(teacherId);
  const { mutateAsync: registryFaceAsync, isLoading: isSaving } = useRegistryFace(teacherId);
  const { mutateAsync: deleteFaceAsync, isLoading: isDeleting } = useDeleteFaces(teacherId);
  return {
    teacherFaceList,
    isLoading: isFetching,
    refetch,
    registryFaceAsync,
    isSaving,
    deleteFaceAsync,
    isDeleting,
  };
}
