import { useRef } from 'react';
import { sendOrFind } from '@/core/query';
import type { FileBoxBatchAddRequest } from '../types';

type NewFile = FileBoxBatchAddRequest['files'][number];

/** Adds files to the file box. After a lost answer only those are added that are not there by now. */
export function useAddMissing() {
  const unansweredSince = useRef<number>(undefined);
  return async (
    files: NewFile[],
    add: (files: NewFile[]) => Promise<void>,
    findMissing: (since: number) => Promise<NewFile[]>,
  ) => {
    const since = unansweredSince.current;
    const missing = since === undefined ? files : await findMissing(since);
    const start = since ?? Date.now();
    if (missing.length > 0) {
      await sendOrFind<unknown>(
        () => add(missing),
        async () => {
          unansweredSince.current = start;
          return (await findMissing(start)).length === 0 || undefined;
        },
      );
    }
    unansweredSince.current = undefined;
  };
}
