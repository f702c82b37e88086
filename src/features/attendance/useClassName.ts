import { useCocListQuery } from '@/core/records/classes';

/** Nothing while the classes are loading, and for a class that the teacher does not see. */
export function useClassName(classId: number): string | undefined {
  const { data } = useCocListQuery();
  return data?.find(({ type, id }) => type === 'class' && id === classId)?.name;
}
