import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { isIos } from '@/core/appInfo';
import { useHeld } from '@/core/hooks';
import { useTranslate } from '@/i18n';
import type { PickerOption, PickerValue } from '../types';
import { WheelPickerModal } from '../WheelPicker';
import { RadioDialog } from './RadioDialog';

export interface PickerHandle {
  show: () => void;
}

export interface PickerProps<Value extends PickerValue> {
  ref?: Ref<PickerHandle>;
  options: readonly PickerOption<Value>[];
  /** The caller's. */
  selectedValue?: Value;
  /** Called with the confirmed value, which is none when none had been chosen before either. */
  onOk?: (value: Value | undefined) => void;
  onCancel?: () => void;
  /** The text of the label, in place of that of the selected option. */
  getLabelText?: (value: Value | undefined) => string;
  /** Shown in place of the whole label, for example a `PickerLabel`. */
  customLabelComponent?: ReactNode;
  labelStyle?: StyleProp<TextStyle>;
  labelContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  enabled?: boolean;
  showIcon?: boolean;
  /** For a label that does not say by itself what is chosen. */
  accessibilityLabel?: string;
}

/** A field for one value out of a short list: a wheel on iOS, radio rows elsewhere. */
export function Picker<Value extends PickerValue>({
  ref,
  options,
  selectedValue,
  onOk,
  onCancel,
  getLabelText,
  customLabelComponent,
  labelStyle,
  labelContainerStyle,
  containerStyle,
  enabled = true,
  showIcon = enabled,
  accessibilityLabel,
}: PickerProps<Value>) {
  const translate = useTranslate();
  const [isOpen, setIsOpen] = useState(false);
  const [pending, setPending] = useHeld(isOpen, selectedValue, () => selectedValue);

  const show = () => {
    if (enabled) setIsOpen(true);
  };
  useImperativeHandle(ref, () => ({ show }));

  const translated = options.map((option) => ({ ...option, label: translate(option.label) }));
  const text = getLabelText
    ? getLabelText(selectedValue)
    : options.find(({ value }) => value === selectedValue)?.label;
  const dialog = {
    options: translated,
    visible: isOpen,
    onCancel: () => {
      setIsOpen(false);
      onCancel?.();
    },
  };
  const confirm = (value: Value | undefined) => {
    setIsOpen(false);
    onOk?.(value);
  };

  return (
    <>
      <Pressable
        accessibilityLabel={
          accessibilityLabel ?? (customLabelComponent ? undefined : translate(text))
        }
        accessibilityRole="button"
        disabled={!enabled}
        hitSlop={6}
        onPress={show}
        style={({ pressed }) => [pressed && styles.pressed, containerStyle]}
      >
        {customLabelComponent ?? (
          <View style={[styles.label, labelContainerStyle]}>
            <Text numberOfLines={1} style={[styles.text, labelStyle]}>
              {text}
            </Text>
            {showIcon && <Icon color="#888" name="zp-caret-down" size={font.size.l} />}
          </View>
        )}
      </Pressable>
      {isIos ? (
        <WheelPickerModal
          {...dialog}
          onOk={(option) => confirm(option.value)}
          value={selectedValue}
        />
      ) : (
        <RadioDialog
          {...dialog}
          onChange={setPending}
          onOk={() => confirm(pending)}
          value={pending}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  label: { flexDirection: 'row', alignItems: 'center', height: '100%' },
  text: { flex: 1, paddingLeft: 5, marginRight: 8 },
});
