import type { DataRepositoryDetail, TeacherContext } from './types';
import { useContextQuery } from './useContextQuery';

/** The values of one of the institution's named lists. */
export function getDataRepositoryDetails(
  context: Pick<TeacherContext, 'dataRepositories' | 'dataRepositoryDetails'>,
  repositoryName: string,
): DataRepositoryDetail[] {
  const repository = context.dataRepositories.find(({ name }) => name === repositoryName);
  if (!repository) return [];
  return context.dataRepositoryDetails.filter(
    ({ repositoryId, value }) => repositoryId === repository.id && value,
  );
}

export function useDataRepositoryDetailQuery(repositoryName: string) {
  return useContextQuery((context) => getDataRepositoryDetails(context, repositoryName));
}
