import { Operation } from '@/common/bizLog';
import { noCacheQueryKeys, useMutation } from '@/core/query';
import { useTeacherQuery } from '@/core/teacher';
import { moveFile } from '../api';
import { toLogEntry } from './log';

const { qkFile, qkFileList } = noCacheQueryKeys.qkFileBox;

interface Move {
  directoryId: number;
  fileId: number;
  fileName: string;
  targetPath: string;
  originPath: string;
  onCallBack: () => void;
}

export function useMoveFile() {
  const { data: teacher } = useTeacherQuery();
  const { mutate, isLoading } = useMutation(
    ({ directoryId, fileId }: Move) =>
      moveFile({ directoryId, fileId, teacherName: teacher?.name ?? '' }),
    {
      refreshes: ({ fileId }) => [qkFileList.toKey(), qkFile.toKeyWithArgs(fileId)],
      log: ({ fileName, ...paths }) =>
        toLogEntry(Operation.update, { operationType: 'move', fileNames: [fileName], ...paths }),
      onSuccess: (_, { onCallBack }) => onCallBack(),
    },
  );
  return { moveFile: (request: Move) => mutate(request), isMoving: isLoading };
}
