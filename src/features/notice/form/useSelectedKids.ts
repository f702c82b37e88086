import { isClass, isClub, useSortedCocKidsQuery } from '@/components/selectors/ClassSelector';
import { useCocListQuery } from '@/core/records/classes';
import { NoticeReceiveType } from '../types';
import type { NoticeModel } from './noticeForm';

/** The kids who get the notice as the form stands. */
export function useSelectedKids({
  receiveType,
  cocs,
  kids = [],
}: Pick<NoticeModel, 'receiveType' | 'cocs' | 'kids'>) {
  const { data: cocList = [] } = useCocListQuery();
  const isForClasses = receiveType === NoticeReceiveType.Class;
  const everybody = {
    isAll: true,
    classes: cocList.filter(isClass),
    clubs: cocList.filter(isClub),
  };
  const { data, ...state } = useSortedCocKidsQuery({
    selectedCoc: isForClasses ? cocs : everybody,
  });
  const chosen = new Set(kids.map(({ id }) => id));
  return {
    ...state,
    selectedKidList: data.filter((kid) =>
      isForClasses ? kid.isNotWithdrawKidOfThisYear : chosen.has(kid.id),
    ),
  };
}
