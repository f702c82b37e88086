import { useState } from 'react';
import { useDraft } from '@/components/form';
import type { LeaveDraft } from './leaveForm';

export type DayChoice = 'leave' | 'time';

/** What was changed; the rest stands in the day's record. */
interface DayInput {
  choice?: DayChoice;
  leave?: LeaveDraft;
  timeRange?: { startTime?: string; endTime?: string };
}

const untouched: DayInput = {};

/**
 * What is being entered for a day. It outlives the dialog, which makes way for the screen of a pressed
 * notification, and also a leave that has been withdrawn meanwhile: then it is a new wish.
 */
export function useDayInput(isEmpty: boolean) {
  const [isEdit, setIsEdit] = useState(false);
  const { draft, change, reset } = useDraft(untouched, { asks: false });
  return {
    /** A day that holds nothing is there to be filled, also when its wish has gone since it was pressed. */
    dayInput: { isEdit: isEdit || isEmpty, ...draft },
    changeDayInput: change,
    startEditing: () => setIsEdit(true),
    startDayInput(isNew: boolean) {
      reset();
      setIsEdit(isNew);
    },
  };
}
