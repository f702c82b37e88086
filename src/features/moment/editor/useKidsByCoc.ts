import {
  type MultipleSelectedCoc,
  useSortedCocKidsQuery,
} from '@/components/selectors/ClassSelector';
import { toReceiverKid } from './buildMoment';

/** The kids of the chosen classes and clubs who are still at the nursery. */
export function useKidsByCoc(selectedCoc: MultipleSelectedCoc) {
  const { data, reload } = useSortedCocKidsQuery({ selectedCoc });
  return {
    kidsByCoc: data.filter((kid) => kid.isNotWithdrawKidOfThisYear).map(toReceiverKid),
    reloadKids: reload,
  };
}
