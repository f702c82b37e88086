import { useState } from 'react';
import { useConfirm } from '@/components/alerts';
import { useDraft } from '@/components/form';
import { useStableCallback } from '@/core/hooks';
import {
  type AttendState,
  getStates,
  type KidAttendance,
  type KidStates,
  withStates,
} from '@/core/records/classRecords';
import { i18nKeys } from '@/i18n';

/**
 * The states while they are being edited. One that is not a number was set to nothing, which does not take
 * away what a colleague has recorded meanwhile.
 */
export function useAttendEdit(loaded: KidAttendance[]) {
  const [isEdit, setIsEdit] = useState(false);
  const { draft, changes, change, reset } = useDraft(getStates(loaded), { asks: false });
  const stop = () => setIsEdit(false);
  const isNew = ({ id, attendState }: KidAttendance) =>
    id in changes && (Number.isInteger(changes[id]) || !Number.isInteger(attendState));
  const changed = withStates(loaded.filter(isNew), changes);
  return {
    isEdit,
    kids: isEdit ? withStates(loaded, draft) : loaded,
    start() {
      reset();
      setIsEdit(true);
    },
    stop,
    choose: (kidId: number, state: number) => change({ [kidId]: state as AttendState }),
    /** The kids to save. */
    changed,
    /** Goes on with what was chosen while the save ran. */
    finish: useStableCallback((saved: KidStates) => {
      if (changed.every(({ id, attendState }) => Object.is(attendState, saved[id]))) stop();
    }),
  };
}

/** Asks before the chosen states are lost. */
export const useConfirmExitEdit = () =>
  useConfirm(i18nKeys.ATTENDANCE_GO_BACK_TITLE, i18nKeys.ATTENDANCE_GO_BACK_BODY);
