import { MAX_HOUR, MAX_MINUTE } from '@/common/constant/time';
import { clamp } from '@/common/numbers';

/** A time of day. Records of the time parser also carry seconds. */
export interface PickedTime {
  hour: number;
  minute: number;
}

export const correctStep = (minuteStep: number) => clamp(minuteStep, 1, 30);

/** The nearest time that the wheels can show; the same record when it is that already. */
export function correctTime(time: PickedTime, minuteStep: number): PickedTime {
  const clamped = clamp(time.minute, 0, MAX_MINUTE);
  const hour = clamp(time.hour, 0, MAX_HOUR);
  const minute = clamped - (clamped % correctStep(minuteStep));
  const isCorrect = time.hour === hour && time.minute === minute && Object.keys(time).length === 2;
  return isCorrect ? time : { hour, minute };
}
