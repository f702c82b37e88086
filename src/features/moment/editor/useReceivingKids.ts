import { sortKids, useCocKidsQuery, useNewestKids } from '@/components/selectors/ClassSelector';
import { type MomentReceiverKid, ReceiveType } from '../types';
import type { ChosenKid, MomentReceivers } from './momentForm';

const toReceiverKid = ({
  id,
  name,
  manageNo: code,
  gender,
  avatar,
}: ChosenKid): MomentReceiverKid => ({ id, name, code, gender, avatar });

/** Finds the kids whose families get a moment. */
export function useReceivingKids() {
  const { kidsOf, isFetching, reload } = useCocKidsQuery();
  useNewestKids();
  return {
    isFetching,
    reload,
    getReceivingKids({ receiveType, multipleSelectedClass, kids }: MomentReceivers) {
      if (receiveType === ReceiveType.Kid) return kids.map(toReceiverKid);
      const present = kidsOf(multipleSelectedClass).filter((kid) => kid.isNotWithdrawKidOfThisYear);
      return sortKids(present).map(toReceiverKid);
    },
  };
}
