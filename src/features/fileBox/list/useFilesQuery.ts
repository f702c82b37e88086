import { noCacheQueryKeys, useQuery } from '@/core/query';
import { getFileList } from '../api';
import { RootTypeEnum } from '../constants';
import { useOrderKey } from '../order/useOrderKey';
import type { DirectoryNode } from '../tree';
import type { FileBoxFile } from '../types';

interface FilesRequest {
  directory?: DirectoryNode;
  /** Searches the folder and everything below it. */
  keyword: string;
  rootType: RootTypeEnum;
}

const NO_FILES: FileBoxFile[] = [];

/** The root of the system's tree and the folders of the features hold no files. */
const canHoldFiles = ({ data, level }: DirectoryNode) => !data.isSystem || level > 1;

export function useFilesQuery({ directory, keyword, rootType }: FilesRequest) {
  const orderKey = useOrderKey();
  const places = keyword ? (directory?.flattenByDFS() ?? []) : directory ? [directory] : [];
  const directoryIds = places.map(({ data }) => data.id);
  const isOwn = directory?.data.isSystem === (rootType === RootTypeEnum.System);
  const enabled = keyword !== '' || (directory !== undefined && isOwn && canHoldFiles(directory));

  const query = useQuery(
    noCacheQueryKeys.qkFileBox.qkFileList.toKeyWithArgs(directoryIds, orderKey, keyword),
    () => getFileList({ directoryIds, keyword, orderKey }),
    { enabled },
  );
  const { data: files = NO_FILES, isFetching, error } = query;
  return {
    files,
    isFetching,
    error,
    refetch: () => (enabled ? query.refetch() : undefined),
  };
}
