import { useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { PickerSelected } from '../PickerWrapper';
import type { PickerOption, PickerValue } from '../types';
import { WheelPickerModal } from './WheelPickerModal';

export interface WheelPickerProps<Value extends PickerValue> {
  modalTitle?: string;
  options: readonly PickerOption<Value>[];
  /** The caller's. */
  value?: Value | null;
  /** What the wheel starts from while there is no value. */
  defaultModalValue?: Value;
  onOk?: (value: Value) => void;
  onCancel?: () => void;
  disabled?: boolean;
  selectedTextStyle?: StyleProp<TextStyle>;
  selectedTextContainerStyle?: StyleProp<ViewStyle>;
}

/** A field that shows the chosen option, with a wheel to choose another. */
export function WheelPicker<Value extends PickerValue>({
  modalTitle,
  options,
  value,
  defaultModalValue,
  onOk,
  onCancel,
  disabled,
  selectedTextStyle,
  selectedTextContainerStyle,
}: WheelPickerProps<Value>) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <PickerSelected
        accessibilityLabel={modalTitle}
        disabled={disabled}
        onPress={() => setIsOpen(true)}
        text={options.find((option) => option.value === value)?.label}
        textContainerStyle={selectedTextContainerStyle}
        textStyle={selectedTextStyle}
      />
      <WheelPickerModal
        onCancel={() => {
          setIsOpen(false);
          onCancel?.();
        }}
        onOk={(option) => {
          setIsOpen(false);
          onOk?.(option.value);
        }}
        options={options}
        title={modalTitle}
        value={value ?? defaultModalValue}
        visible={isOpen}
      />
    </>
  );
}
