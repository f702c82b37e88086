import { sortKids, useCocKidsQuery, useNewestKids } from '@/components/selectors/ClassSelector';
import { i18nKeys } from '@/i18n';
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
  const { kidsOf, isFetching, error, reload } = useCocKidsQuery();
  useNewestKids();

  function getReceivingKids({ receiveType, multipleSelectedClass, kids }: MomentReceivers) {
    if (receiveType === ReceiveType.Kid) return kids.map(toReceiverKid);
    const present = kidsOf(multipleSelectedClass).filter((kid) => kid.isNotWithdrawKidOfThisYear);
    return sortKids(present).map(toReceiverKid);
  }
  return {
    isFetching,
    getReceivingKids,
    /** Why it can't be said who gets the moment, as a text key. What could not be read is asked for again. */
    findMistake(receivers: MomentReceivers): string | undefined {
      if (receivers.receiveType === ReceiveType.Coc && error) {
        reload();
        return i18nKeys.QK_OPERATION_ERROR;
      }
      return getReceivingKids(receivers).length === 0 ? i18nKeys.QK_NO_CLASS_KID : undefined;
    },
  };
}
