import { useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { timeFormat } from '@/core/texts';
import { PickerSelected } from '../PickerWrapper';
import type { PickedTime } from './correctTime';
import { WheelTimePickerModal } from './WheelTimePickerModal';

export interface WheelTimePickerProps {
  modalTitle?: string;
  value: PickedTime;
  onOk?: (time: PickedTime) => void;
  onCancel?: () => void;
  disabled?: boolean;
  selectedTextStyle?: StyleProp<TextStyle>;
  selectedTextContainerStyle?: StyleProp<ViewStyle>;
}

/** A field that shows a time of day, with two wheels to choose another. */
export function WheelTimePicker({
  modalTitle,
  value,
  onOk,
  onCancel,
  disabled,
  selectedTextStyle,
  selectedTextContainerStyle,
}: WheelTimePickerProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <PickerSelected
        disabled={disabled}
        onPress={() => setIsOpen(true)}
        text={timeFormat(value.hour, value.minute)}
        textContainerStyle={selectedTextContainerStyle}
        textStyle={selectedTextStyle}
      />
      <WheelTimePickerModal
        initialTime={value}
        onCancel={() => {
          setIsOpen(false);
          onCancel?.();
        }}
        onOk={(time) => {
          setIsOpen(false);
          onOk?.(time);
        }}
        title={modalTitle}
        visible={isOpen}
      />
    </>
  );
}
