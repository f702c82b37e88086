import { useRef } from 'react';
import { noCacheQueryKeys, queryClient, useMutation } from '@/core/query';
import { getKidById, updateKidMemo } from '@/core/records/kids';
import { mergeNotes } from './mergeNotes';
import { type KidDetailRecord, KidDetailType } from './types';

/** Changes what the staff note about a kid; an empty note clears it. */
export function useUpdateKidMemo(kidId: number, year: number, onDone: () => void) {
  const key = noCacheQueryKeys.kids.getKidById.toKeyWithArgs(kidId, year);
  /** What was sent last, and the text that it came from: it may be stored although no answer came. */
  const sent = useRef<{ memo: string; text: string }>(undefined);
  return useMutation(
    async ({ before, after }: { before: string; after: string }) => {
      const newest = (await getKidById(kidId, KidDetailType.基本情报, year))?.data?.memo ?? '';
      const base = newest !== before && newest === sent.current?.memo ? sent.current.text : before;
      const memo = mergeNotes(newest, base, after).trim();
      sent.current = { memo, text: after };
      await updateKidMemo(kidId, memo);
      return memo;
    },
    {
      refreshes: [key],
      onSuccess(memo) {
        queryClient.setQueryData<KidDetailRecord | null>(key, (kid) => kid && { ...kid, memo });
        onDone();
      },
    },
  );
}
