import { useLeaveScreen } from '@/core/navigation';
import { noCacheQueryKeys, useMutation } from '@/core/query';
import { deleteMomentById } from '../api';
import { getMomentDeleteLog } from '../operationLog';
import type { MomentRecord } from '../types';

const keys = noCacheQueryKeys.moment;

export function useDeleteMoment() {
  const { leaveScreen } = useLeaveScreen();
  return useMutation((moment: MomentRecord) => deleteMomentById(moment.id), {
    refreshes: ({ isDraft }) => [
      (isDraft ? keys.draftList : keys.sendedListWithReceiverInfo).toKey(),
    ],
    log: getMomentDeleteLog,
    onSuccess: leaveScreen,
  });
}
