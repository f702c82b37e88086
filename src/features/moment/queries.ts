import { type SelectedCoc, useCocKidsQuery } from '@/components/selectors/ClassSelector';
import { unlessGone } from '@/core/http';
import {
  noCacheQueryKeys,
  PAGE_SIZE,
  refreshOutdated,
  useInfiniteQuery,
  useQuery,
} from '@/core/query';
import { getMomentById, getMomentList } from './api';
import type { MomentRecord } from './types';

const keys = noCacheQueryKeys.moment;
export const momentLists = [keys.sendedListWithReceiverInfo.toKey(), keys.draftList.toKey()];
const pageSize = PAGE_SIZE.moment;

/** The moments for the families of a class, a club or everybody, the newest first. */
export function useMoments(selectedCoc: SelectedCoc, isDraft = false) {
  const { id: cocId, type } = selectedCoc;
  const kids = useCocKidsQuery({ selectedCoc });
  const kidIds = kids.data.map(({ id }) => id);
  const key = isDraft ? keys.draftList : keys.sendedListWithReceiverInfo;
  const query = useInfiniteQuery(
    key.toKeyWithArgs(cocId, kidIds),
    async (page) => ({
      list: await getMomentList({
        cocId,
        kidIds: type === 'all' ? [] : kidIds,
        page,
        pageSize,
        ...(isDraft && { isDraft }),
      }),
      pageSize,
    }),
    { enabled: !kids.isLoading, select: ({ list }) => list },
  );
  return {
    moments: query.data,
    query,
    /** Which kids are in the class is not known yet. */
    isWaiting: kids.isLoading,
    refresh() {
      kids.reload();
      return query.refetch();
    },
  };
}

/** No record means that somebody has deleted it. */
export const useMomentById = (momentId = '') =>
  useQuery(keys.detail.toKeyWithArgs(momentId), () => unlessGone(getMomentById(momentId)), {
    enabled: momentId !== '',
    onSuccess: (moment) =>
      refreshOutdated<MomentRecord>(
        momentLists,
        ({ id, isDraft }) => id === momentId && (!moment || !isDraft !== !moment.isDraft),
      ),
  });
