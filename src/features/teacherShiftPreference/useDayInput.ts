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
 * notification.
 */
export function useDayInput(day: ShiftPreferenceDay) {
  const key = getKey(day);
  const none = { key, input: { isEdit: !isPreferenceSaved(day) } as DayInput };
  const [state, setState] = useState(none);
  const { input } = state.key === key ? state : none;
  return {
    dayInput: { key, ...input },
    changeDayInput: (members: Partial<DayInput>) =>
      setState({ key, input: { ...input, ...members } }),
    resetDayInput: () => setState({ ...none, key: '' }),
  };
}
