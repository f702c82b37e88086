import { useLeaveScreen } from '@/core/navigation';
import { noCacheQueryKeys, useMutation } from '@/core/query';
import { deleteMomentById } from '../api';
import { startLog4MomentDelete } from '../operationLog';
import type { MomentRecord } from '../types';

const keys = noCacheQueryKeys.moment;

export function useDeleteMoment() {
  const { leaveScreen } = useLeaveScreen();
  return useMutation(
    async ({ momentId, moment }: { momentId: string; moment: MomentRecord }) => {
      const endLog = startLog4MomentDelete(momentId, moment);
      await deleteMomentById(momentId);
      void endLog();
    },
    {
      refreshes: ({ moment }) => [
        (moment.isDraft ? keys.draftList : keys.sendedListWithReceiverInfo).toKey(),
      ],
      isSingle: true,
      onSuccess: leaveScreen,
    },
  );
}
