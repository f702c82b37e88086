import { Operation } from '@/common/bizLog';
import { noCacheQueryKeys, useMutation } from '@/core/query';
import { useTeacherQuery } from '@/core/teacher';
import { batchAddToCustom } from '../api';
import type { FileBoxBatchAddRequest } from '../types';
import { toLogEntry } from './log';

interface Registration extends Pick<FileBoxBatchAddRequest, 'directoryId' | 'remark' | 'files'> {
  /** The folder as the user reads it. */
  path: string;
  onSuccess: () => void;
  onError: () => void;
}

/** Makes uploaded blobs files of a folder of the file box. */
export function useFileRegistration() {
  const { data: teacher } = useTeacherQuery();
  return useMutation(
    ({ directoryId, remark, files }: Registration) =>
      batchAddToCustom({ directoryId, remark, teacherName: teacher?.name ?? '', files }),
    {
      refreshes: [noCacheQueryKeys.qkFileBox.qkFileList.toKey()],
      log: ({ path, files }) =>
        toLogEntry(Operation.add, {
          operationType: 'upload',
          targetPath: path,
          fileNames: files.map(({ name }) => name),
        }),
      onSuccess: (_, { onSuccess }) => onSuccess(),
      onError: (_, { onError }) => onError(),
    },
  );
}
