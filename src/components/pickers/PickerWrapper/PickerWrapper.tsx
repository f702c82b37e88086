import { useState, type ComponentType, type ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { PickerModal } from './PickerModal';
import { PickerSelected, type PickerSelectedProps } from './PickerSelected';

export interface PickerWrapperProps {
  modalTitle?: string;
  /** What is chosen from; it reports its changes to the caller itself. */
  children?: ReactNode;
  onOpen?: () => void;
  onOk?: () => void;
  disabled?: boolean;
  selectedText?: string;
  /** The field, in place of the default one. */
  selectedComponent?: ComponentType<PickerSelectedProps>;
  selectedTextStyle?: StyleProp<TextStyle>;
  selectedTextContainerStyle?: StyleProp<ViewStyle>;
}

/** A field with a dialog around any content. */
export function PickerWrapper({
  modalTitle,
  children,
  onOpen,
  onOk,
  disabled,
  selectedText = '',
  selectedComponent: Selected = PickerSelected,
  selectedTextStyle,
  selectedTextContainerStyle,
}: PickerWrapperProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Selected
        accessibilityLabel={modalTitle}
        disabled={disabled}
        onPress={() => {
          setIsOpen(true);
          onOpen?.();
        }}
        text={selectedText}
        textContainerStyle={selectedTextContainerStyle}
        textStyle={selectedTextStyle}
      />
      <PickerModal
        modalTitle={modalTitle}
        onCancel={() => setIsOpen(false)}
        onOk={() => {
          setIsOpen(false);
          onOk?.();
        }}
        visible={isOpen}
      >
        {children}
      </PickerModal>
    </>
  );
}
