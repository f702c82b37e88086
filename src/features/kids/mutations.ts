import { mergeTexts } from '@/common/mergeTexts';
import { type Edit, useSharedSave } from '@/components/form';
import { isGone } from '@/core/errors';
import { Refusal } from '@/core/http';
import { noCacheQueryKeys, queryClient, useMutation } from '@/core/query';
import { getKidById, updateKidMemo } from '@/core/records/kids';
import { i18nKeys } from '@/i18n';
import { type KidDetailRecord, KidDetailType } from './types';

export const MAX_MEMO_LENGTH = 4000;

/** Changes what the staff note about a kid; an empty note clears it. */
export function useUpdateKidMemo(kidId: number, year: number, onDone: () => void) {
  const key = noCacheQueryKeys.kids.getKidById.toKeyWithArgs(kidId, year);
  const save = useSharedSave<{ text: string }>();
  return useMutation(
    (edit: Edit<{ text: string }>) =>
      save(edit, {
        async read() {
          const kid = await getKidById(kidId, KidDetailType.基本情报, year);
          if (!kid?.data) throw new Refusal({ msgKey: i18nKeys.QK_DATA_NOT_EXIST });
          return kid.data;
        },
        toDraft: ({ memo }) => ({ text: memo ?? '' }),
        merges: { text: mergeTexts },
        findFault: ({ text }) =>
          text.length > MAX_MEMO_LENGTH ? i18nKeys.KID_DETAIL_MEMO_MAX_LENGTH : undefined,
        write: ({ text }) => updateKidMemo(kidId, text),
      }),
    {
      // The editor would go with the kid, before what was typed can be copied.
      refreshes: (_, error) => (isGone(error) ? [] : [key]),
      onSuccess({ text: memo }) {
        queryClient.setQueryData<KidDetailRecord | null>(key, (kid) => kid && { ...kid, memo });
        onDone();
      },
    },
  );
}
