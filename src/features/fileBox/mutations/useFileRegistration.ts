import { Operation } from '@/common/bizLog';
import { isStoredSince } from '@/common/dates';
import { noCacheQueryKeys, useMutation } from '@/core/query';
import { useTeacherQuery } from '@/core/teacher';
import { batchAddToCustom, getFileDetail, getFileList } from '../api';
import { OrderKeyEnum } from '../constants';
import type { FileBoxBatchAddRequest } from '../types';
import { toLogEntry } from './log';
import { useAddMissing } from './useAddMissing';

interface Registration extends Pick<FileBoxBatchAddRequest, 'directoryId' | 'remark' | 'files'> {
  /** The folder as the user reads it. */
  path: string;
  onSuccess: () => void;
  onError: () => void;
}

/** Those of the files that have not come into the folder since then. */
async function findMissing({ directoryId, remark, files }: Registration, since: number) {
  const orderKey = OrderKeyEnum.CreateDate;
  const rows = await getFileList({ directoryIds: [directoryId], orderKey });
  const newest = rows.filter(({ createDate }) => isStoredSince(createDate, since));
  const stored = await Promise.all(newest.map(({ id }) => getFileDetail(id)));
  return files.filter(
    ({ name, size }) =>
      !stored.some(
        (file) => file.name === name && file.size === size && (file.remark ?? '') === remark,
      ),
  );
}

/** Makes uploaded blobs files of a folder of the file box. */
export function useFileRegistration() {
  const { data: teacher } = useTeacherQuery();
  const addMissing = useAddMissing();
  return useMutation(
    (registration: Registration) => {
      const { directoryId, remark } = registration;
      const place = { directoryId, remark, teacherName: teacher?.name ?? '' };
      return addMissing(
        registration.files,
        (files) => batchAddToCustom({ ...place, files }),
        (since) => findMissing(registration, since),
      );
    },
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
