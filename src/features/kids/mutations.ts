import { noCacheQueryKeys, queryClient, useMutation } from '@/core/query';
import { updateKidMemo } from '@/core/records/kids';
import type { KidDetailRecord } from './types';

/** Changes what the staff note about a kid; an empty note clears it. */
export function useUpdateKidMemo(kidId: number, year: number, onDone: () => void) {
  const key = noCacheQueryKeys.kids.getKidById.toKeyWithArgs(kidId, year);
  return useMutation((memo: string) => updateKidMemo(kidId, memo), {
    isSingle: true,
    onSuccess(_, memo) {
      queryClient.setQueryData<KidDetailRecord | null>(key, (kid) => kid && { ...kid, memo });
      onDone();
    },
  });
}
