import { feedback } from '@/platform/feedback';
import { Wheel, type WheelProps } from './Wheel';

/** A wheel that can be heard and felt while it turns. */
export function WheelPickerCore({ onValueChanging, ...props }: WheelProps) {
  return (
    <Wheel
      {...props}
      onValueChanging={(event) => {
        feedback.tick();
        onValueChanging?.(event);
      }}
    />
  );
}
