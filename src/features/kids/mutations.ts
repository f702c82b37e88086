import { useState } from 'react';
import { createTextMerger } from '@/common/mergeTexts';
import { noCacheQueryKeys, queryClient, useMutation } from '@/core/query';
import { getKidById, updateKidMemo } from '@/core/records/kids';
import { type KidDetailRecord, KidDetailType } from './types';

/** Changes what the staff note about a kid; an empty note clears it. */
export function useUpdateKidMemo(kidId: number, year: number, onDone: () => void) {
  const key = noCacheQueryKeys.kids.getKidById.toKeyWithArgs(kidId, year);
  const [{ merge, settle }] = useState(createTextMerger);
  return useMutation(
    async ({ before, after }: { before: string; after: string }) => {
      const newest = (await getKidById(kidId, KidDetailType.基本情报, year))?.data?.memo ?? '';
      const memo = merge(newest, before, after);
      await updateKidMemo(kidId, memo);
      return memo;
    },
    {
      refreshes: [key],
      onSuccess(memo) {
        settle();
        queryClient.setQueryData<KidDetailRecord | null>(key, (kid) => kid && { ...kid, memo });
        onDone();
      },
    },
  );
}
