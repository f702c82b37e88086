import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { DatePicker, type DatePickerProps } from '@/components/pickers/DatePicker';
import { useTranslate } from '@/i18n';
import { Value } from './Value';

interface MomentPickerProps extends Pick<
  DatePickerProps,
  'mode' | 'minimumDate' | 'maximumDate' | 'onOk'
> {
  text: string;
  /** Says what the text is. */
  label: string;
  /** From where the choice begins, asked at each opening. */
  getStart: () => Date;
  disabled: boolean;
}

/** A day or a time in its row, which opens the chooser. */
export function MomentPicker({
  text,
  label,
  getStart,
  disabled,
  onOk,
  ...chooser
}: MomentPickerProps) {
  const translate = useTranslate();
  const [start, setStart] = useState<Date>();
  const close = () => setStart(undefined);
  return (
    <>
      <Pressable
        accessibilityLabel={`${translate(label)} ${text}`.trim()}
        accessibilityRole="button"
        disabled={disabled}
        hitSlop={{ top: 6, bottom: 6 }}
        onPress={() => setStart(getStart())}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Value isFixed={disabled} text={text} />
      </Pressable>
      <DatePicker
        {...chooser}
        initValue={start ?? new Date(0)}
        onCancel={close}
        onOk={(date) => {
          close();
          onOk(date);
        }}
        show={start !== undefined}
      />
    </>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
