import { logBizStart, Module, Operation } from '@/common/bizLog';
import { noCacheQueryKeys, useMutation, useQueryClient } from '@/core/query';
import { useTeacherQuery } from '@/core/teacher';
import { moveFile } from '../api';
import { getFileBoxLogContent } from '../getFileBoxLogContent';

interface Move {
  directoryId: number;
  fileId: number;
  fileName: string;
  targetPath: string;
  originPath: string;
  onCallBack: () => void;
}

export function useMoveFile() {
  const client = useQueryClient();
  const { data: teacher } = useTeacherQuery();

  async function move({ directoryId, fileId, fileName, targetPath, originPath }: Move) {
    const paths = { originPath, targetPath };
    const content = { operationType: 'move', fileNames: [fileName], ...paths } as const;
    const endLog = logBizStart(Module.albums, Operation.update, getFileBoxLogContent(content));
    await moveFile({ directoryId, fileId, teacherName: teacher?.name ?? '' });
    void endLog();
  }
  const { mutate, isLoading } = useMutation(move, {
    onSuccess(_, { onCallBack }) {
      const queryKey = noCacheQueryKeys.qkFileBox.qkFileList.toKey();
      void client.invalidateQueries({ queryKey });
      onCallBack();
    },
  });
  return { moveFile: (request: Move) => mutate(request), isMoving: isLoading };
}
