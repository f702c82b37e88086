import type { StyleProp, ViewStyle } from 'react-native';
import { parseTimeString } from '@/common/dates';
import { useHeld } from '@/core/hooks';
import { timeFormat } from '@/core/texts';
import { PickerModal } from '../PickerWrapper';
import type { PickedTime } from './correctTime';
import { WheelTimePickerCore, type WheelTimePickerCoreProps } from './WheelTimePickerCore';

export interface WheelTimePickerModalProps extends Omit<
  WheelTimePickerCoreProps,
  'time' | 'onChange'
> {
  title?: string;
  /** The caller's: the dialog never hides itself. */
  visible: boolean;
  onOk?: (time: PickedTime) => void;
  onCancel?: () => void;
  /** What the wheels start from at each opening. */
  initialTime?: PickedTime | 'now' | 'zero';
  timePickerContainerStyle?: StyleProp<ViewStyle>;
}

export function WheelTimePickerModal({
  title,
  visible,
  onOk,
  onCancel = () => {},
  initialTime = 'now',
  timePickerContainerStyle,
  ...props
}: WheelTimePickerModalProps) {
  const isTime = typeof initialTime === 'object';
  const [time, setTime] = useHeld<PickedTime>(
    visible,
    isTime ? timeFormat(initialTime.hour, initialTime.minute) : initialTime,
    () => (isTime ? initialTime : parseTimeString('', { defaultValue: initialTime })),
  );
  return (
    <PickerModal
      contentContainerStyle={timePickerContainerStyle}
      modalTitle={title}
      onCancel={onCancel}
      onOk={() => onOk?.(time)}
      visible={visible}
    >
      <WheelTimePickerCore {...props} onChange={setTime} time={time} />
    </PickerModal>
  );
}
