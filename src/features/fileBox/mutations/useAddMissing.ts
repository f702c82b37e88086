import { useSendOnce } from '@/core/query';
import type { FileBoxBatchAddRequest } from '../types';

type NewFile = FileBoxBatchAddRequest['files'][number];

/** Adds files to the file box. After a lost answer the next try adds only those that are not there by now. */
export function useAddMissing() {
  const sendOnce = useSendOnce();
  return async (
    files: NewFile[],
    add: (files: NewFile[]) => Promise<void>,
    findMissing: (since: number) => Promise<NewFile[]>,
  ) => {
    let missing = files;
    await sendOnce(
      () => add(missing),
      async (since) => {
        missing = await findMissing(since);
        return missing.length === 0;
      },
    );
  };
}
