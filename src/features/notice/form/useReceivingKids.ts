import {
  isClass,
  isClub,
  sortKids,
  useCocKidsQuery,
  useNewestKids,
} from '@/components/selectors/ClassSelector';
import { useCocListQuery } from '@/core/records/classes';
import { NoticeReceiveType } from '../types';
import type { NoticeReceivers } from './noticeForm';

/** Finds the kids whose families get a notice. */
export function useReceivingKids() {
  const cocList = useCocListQuery();
  const { kidsOf, ...kids } = useCocKidsQuery();
  useNewestKids();
  return {
    isLoading: kids.isLoading,
    isFetching: kids.isFetching || cocList.isFetching,
    error: kids.error,
    reload: kids.reload,
    getReceivingKids({ receiveType, cocs, kids: chosen = [] }: NoticeReceivers) {
      if (receiveType === NoticeReceiveType.Class) {
        const ofClasses = cocs ? kidsOf(cocs) : [];
        return sortKids(ofClasses.filter((kid) => kid.isNotWithdrawKidOfThisYear));
      }
      const ids = new Set(chosen.map(({ id }) => id));
      const { data: all = [] } = cocList;
      const everybody = { isAll: true, classes: all.filter(isClass), clubs: all.filter(isClub) };
      return sortKids(kidsOf(everybody).filter(({ id }) => ids.has(id)));
    },
  };
}
