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
export function useDayInput() {
  const [isEdit, setIsEdit] = useState(false);
  const { draft, change, reset } = useDraft(untouched, { asks: false });
  return {
    dayInput: { isEdit, ...draft },
    changeDayInput: change,
    startEditing: () => setIsEdit(true),
    /** A day that holds nothing is there to be filled. */
    startDayInput(isNew: boolean) {
      reset();
      setIsEdit(isNew);
    },
  };
}
