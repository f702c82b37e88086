/*
 * Turns blobs that are already in storage into entries of a folder, and logs the operation around
 * the request. On success the file lists are marked as outdated before the caller is told; on
 * failure just the caller's onError runs.
 */
import { logBizStart, Module, Operation } from '@/common/bizLog';
import { noCacheQueryKeys, useMutation, useQueryClient } from '@/core/query';
import { useTeacherQuery } from '@/core/teacher';
import { batchAddToCustom } from '../api';
import { getFileBoxLogContent } from '../getFileBoxLogContent';
import type { FileBoxBatchAddRequest } from '../types';

interface Registration extends Pick<FileBoxBatchAddRequest, 'directoryId' | 'remark' | 'files'> {
  /** The folder as the user reads it. */
  path: string;
  onSuccess: () => void;
  onError: () => void;
}

/** Makes uploaded blobs files of a folder of the file box. */
export function useFileRegistration() {
  const client = useQueryClient();
  const { data: teacher } = useTeacherQuery();

  async function run({ directoryId, remark, files, path }: Registration) {
    const fileNames = files.map(({ name }) => name);
    const content = { operationType: 'upload', targetPath: path, fileNames } as const;
    // The log is opened before the request and closed after it. If the request throws, endLog is
    // not reached.
    const endLog = logBizStart(Module.albums, Operation.add, getFileBoxLogContent(content));
    // The name is empty as long as the teacher has not been loaded.
    await batchAddToCustom({ directoryId, remark, teacherName: teacher?.name ?? '', files });
    void endLog();
  }
  const { mutate, isLoading } = useMutation(run, {
    onSuccess(_, { onSuccess }) {
      const queryKey = noCacheQueryKeys.qkFileBox.qkFileList.toKey();
      // Not awaited, so the caller goes on without waiting for the lists to load again.
      void client.invalidateQueries({ queryKey });
      onSuccess();
    },
    onError: (_, { onError }) => onError(),
  });
  return { register: (registration: Registration) => mutate(registration), isLoading };
}
