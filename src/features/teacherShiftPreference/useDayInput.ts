import { useState } from 'react';
import type { LeaveDraft } from './leaveForm';
import { isPreferenceSaved } from './rules';
import type { ShiftPreferenceDay } from './types';

export type DayChoice = 'leave' | 'time';

interface DayInput {
  isEdit: boolean;
  choice?: DayChoice;
  leave?: LeaveDraft;
  timeRange?: { startTime?: string; endTime?: string };
}

/** Another one belongs to another day, or to what the service has got for the day meanwhile. */
const getKey = ({ date, applyLeave, preferenceLeave, preferenceTime }: ShiftPreferenceDay) =>
  [date, applyLeave?.leaveApplyId, preferenceLeave?.id, preferenceTime?.id].join();

/**
 * What is being entered for a day. It outlives the dialog, which makes way for the screen of a pressed
 * notification, and also a leave that has been withdrawn meanwhile: then it is a new wish.
 */
export function useDayInput(day: ShiftPreferenceDay) {
  const [state, setState] = useState<{ date?: string; key?: string; input: Partial<DayInput> }>({
    input: {},
  });
  const { date } = day;
  const key = getKey(day);
  const isNew = !isPreferenceSaved(day);
  const isValid = state.key === key || (isNew && state.date === date);
  const input = { isEdit: isNew, ...(isValid && state.input) };
  return {
    dayInput: { key, ...input },
    changeDayInput: (members: Partial<DayInput>) =>
      setState({ date, key, input: { ...input, ...members } }),
    resetDayInput: () => setState({ input: {} }),
  };
}
