import { QKCloudFileBoxSystemType } from '@/common/constant';
import { queryKeys, useQuery } from '@/core/query';
import { type InstitutionFunc, useInstitutionFuncQuery } from '@/core/teacher';
import { getQKDirectoryList } from '../api';
import type { FileBoxDirectory } from '../types';

/** Folders that show only where the institution uses the feature. */
const functionOfFolder = new Map<string | undefined, string>([
  [QKCloudFileBoxSystemType.Notice, 'notice'],
  [QKCloudFileBoxSystemType.Event, 'calendar'],
  [QKCloudFileBoxSystemType.BillNotice, 'levy'],
]);

const getNames = (functions: InstitutionFunc[]) => functions.map((it) => it.functionName);

function hideUnusedFolders(roots: FileBoxDirectory[], functionNames: string[]) {
  const isUsed = ({ systemType }: FileBoxDirectory) => {
    const name = functionOfFolder.get(systemType);
    return name === undefined || functionNames.includes(name);
  };
  return roots.map((root, index) =>
    index === 1 ? { ...root, children: root.children?.filter(isUsed) } : root,
  );
}

/** The folder tree. A reply that brings the same folders leaves the data as they are, object for object. */
export function useDirectoriesQuery() {
  const { data: functionNames = [], isLoading } = useInstitutionFuncQuery(getNames);
  const query = useQuery(queryKeys.qkFileBox.qkDirectoryList.toKey(), getQKDirectoryList, {
    enabled: !isLoading,
    select: (roots) => hideUnusedFolders(roots, functionNames),
  });
  const { data, error, refetch } = query;
  return { data, error, refetch, isFetching: isLoading || query.isFetching };
}
